/** Doors to other screens: a paper plate with an icon, its name below. */
import type { Ref, Sprite } from '#engine';
import { i18n } from '#game/i18n/i18n';
import { type Pressable, Tappable } from './buttons';
import { Caption, splitWords, type Words } from './lettering';
import { Icon, Picture } from './shapes';

export interface DoorProps extends Pressable, Words {
  mark: string;
  markSprite?: Ref<Sprite>;
  /** The width that the name shrinks to. */
  max?: number;
}

const plateOf = (
  plate: { path: string; w: number; h: number },
  icon: { y: number; size: number },
  name: NameMeasures,
) =>
  function DoorPlate(props: DoorProps) {
    const [words, { mark, markSprite, max = name.max, children, ...pressable }] = splitWords(props);
    const { w, h } = plate;
    return (
      <Tappable {...pressable} w={w} h={h}>
        <Picture name="plate" {...plate}>
          <Icon icon={mark} sprite={markSprite} x={w / 2} {...icon} />
        </Picture>
        <Caption {...words} {...name} name="caption" x={w / 2} max={max} />
        {children}
      </Tappable>
    );
  };
interface NameMeasures {
  y: number;
  size: number;
  max: number;
}

/** A small door of 78 × 76, for the edges of a page. */
export const Entry = plateOf(
  { path: 'images/kit/entry', w: 78, h: 76 },
  { y: 33, size: 58 },
  { y: 77, size: 20, max: 108 },
);
/** A large door of 104 × 100, beside the main button. To shut it, grey its child "plate" and lay a lock over it. */
export const Door = plateOf(
  { path: 'images/kit/door', w: 104, h: 100 },
  { y: 44, size: 74 },
  { y: 104, size: 23, max: 150 },
);

const LETTERS_PER_LINE = 9;

/** Breaks a longer caption at a blank, but not behind a tiny first word. */
export const breakCaption = (caption: string) =>
  caption.length > LETTERS_PER_LINE ? caption.replace(/^(.{4,}?) (.+)$|^(.*?-)(\S+)$/, '$1$3\n$2$4') : caption;

export const inTwoLines = ({ text, string }: Words): Words =>
  text ? { text: 'COMMON_NULL', values: { 1: () => breakCaption(i18n.t(text)) } } : { string };
