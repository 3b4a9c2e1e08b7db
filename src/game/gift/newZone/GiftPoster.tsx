/** The poster above the sheet on the pages with a free gift. */
import type { Ref } from '#engine';
import { FreeGift, type FreeGiftSign, Poster } from '#game/common/events';
import {
  At,
  BalancedText,
  Caption,
  type Click,
  color,
  DarkBar,
  Figure,
  inTwoLines,
  type Placed,
  Title,
} from '#game/common/widgets';
import { i18n } from '#game/i18n/i18n';

interface BannerProps extends Placed {
  who: string;
  title: string;
  words: string[];
  /** The size of large letters. Left out, the words are small print. */
  size?: number;
}

/** A host who invites to the page, its title, and a few more lines. */
export function Banner({ who, title, words, size, ...at }: BannerProps) {
  const text = {
    text: 'COMMON_NULL',
    values: { 1: () => words.map((key) => i18n.t(key)).join('\n') },
    x: 425,
    y: 380,
    w: 342,
    h: 134,
  };
  return (
    <At {...at}>
      <Figure who={who} x={132} y={492} scale={0.86} />
      <Poster paint="blue" title={{ text: title }}>
        <DarkBar x={246} y={306} w={358} h={150} radius={30} alpha={0.55} />
        {size ? (
          <Title {...text} size={size} edge={0.26} drop={0} />
        ) : (
          <BalancedText {...text} size={23} paint={color.white} strong />
        )}
      </Poster>
    </At>
  );
}

export const ZoneGift = (props: { gift: Ref<FreeGiftSign>; click: Click }) => (
  <FreeGift {...props} x={668} y={352}>
    <Caption {...inTwoLines({ text: 'JC_FL_5' })} y={67} size={23} max={144} />
  </FreeGift>
);
