/** Narrows the hero list to one camp or one class. */
import { Component, type Ref, ref, refs, Sprite } from '#engine';
import { Utils } from '#game/common/Utils';
import { At, CandyButton, Chip, Choice, campPath, choose, classPath, Icon } from '#game/common/widgets';
import type { HeroFilter } from './heroOrder';

const KINDS = 4;

export class FilterBar extends Component {
  choices: Choice[] = [];
  signs: Sprite[] = [];
  /** On the switch: the kind of filter that comes next. */
  otherKind!: Sprite;
  filter: HeroFilter = { by: 'campsite', value: 0 };
  onChange?: () => void;

  onClickOccuBtn(_: unknown, value: string) {
    Utils.playClickSound();
    if (Number(value) !== this.filter.value) this.apply({ ...this.filter, value: Number(value) });
  }

  onClickChange() {
    Utils.playClickSound();
    this.apply({ by: this.filter.by === 'campsite' ? 'heroType' : 'campsite', value: 0 });
  }

  private apply(filter: HeroFilter) {
    this.filter = filter;
    const [signOf, otherSignOf] = filter.by === 'campsite' ? [campPath, classPath] : [classPath, campPath];
    choose(this.choices, filter.value);
    this.signs.forEach((sign, i) => {
      sign.path = signOf(i + 1);
    });
    this.otherKind.path = otherSignOf(1);
    this.onChange?.();
  }
}

export function FilterBarPart({ bar, y }: { bar: Ref<FilterBar>; y: number }) {
  const [choices, signs, otherKind] = [refs(Choice, KINDS + 1), refs(Sprite, KINDS), ref(Sprite)];
  const chip = (value: number) => ({
    name: `filter${value}`,
    choice: choices[value],
    y: -29,
    click: [FilterBar, 'onClickOccuBtn', String(value)] as const,
  });
  const switchFace = [
    <Icon icon="auto" x={46} y={29} size={46} />,
    <Icon sprite={otherKind} path={classPath(1)} x={100} y={29} size={46} />,
  ];
  return (
    <At y={y}>
      <Chip {...chip(0)} x={24} w={100} text="COMMON_ALL" chosen />
      {signs.map((sign, i) => (
        <Chip {...chip(i + 1)} x={134 + i * 92} w={82}>
          <Icon sprite={sign} path={campPath(i + 1)} x={41} y={27} size={42} />
        </Chip>
      ))}
      <CandyButton
        name="filterKind"
        x={578}
        y={-34}
        size={[148, 70]}
        paint="blue"
        face={switchFace}
        click={[FilterBar, 'onClickChange']}
      />
      <FilterBar ref={bar} {...{ choices, signs, otherKind }} />
    </At>
  );
}
