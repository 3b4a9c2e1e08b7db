/** The row that narrows a list of heroes to one class. */
import type { Ref } from '#engine';
import type { Choice } from './behaviour/Choice';
import type { Click } from './buttons';
import { Chip } from './choices';
import { Icon } from './shapes';
import { classPath } from './signs';

interface ClassChipsProps {
  y: number;
  /** "All", then the four classes. */
  choices: Ref<Choice>[];
  click(heroType: string): Click;
}

/** In the middle of a dialog that is 670 wide. */
export function ClassChips({ y, choices, click }: ClassChipsProps) {
  const chip = (heroType: number) => ({
    name: `filter${heroType}`,
    y,
    choice: choices[heroType],
    click: click(String(heroType)),
  });
  return (
    <>
      <Chip {...chip(0)} x={82} w={120} text="COMMON_ALL" />
      {[1, 2, 3, 4].map((heroType) => (
        <Chip {...chip(heroType)} x={122 + heroType * 94} w={84}>
          <Icon path={classPath(heroType)} x={42} y={27} size={45} />
        </Chip>
      ))}
    </>
  );
}
