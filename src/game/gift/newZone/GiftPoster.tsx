/** What the pages with a free gift have above their sheet. */
import type { Ref } from '#engine';
import { FreeGift, type FreeGiftSign, Poster } from '#game/common/events';
import { At, Caption, type Click, Figure, type Placed, Title } from '#game/common/widgets';

/** Who invites, to what, and a few words more. */
export function Banner({
  who,
  title,
  words,
  size,
  ...at
}: Placed & { who: string; title: string; words: string; size: number }) {
  return (
    <At {...at}>
      <Figure who={who} x={132} y={492} scale={0.86} />
      <Poster paint="blue" title={{ text: title }}>
        <Title text={words} x={424} y={378} w={360} h={140} size={size} edge={0.26} drop={0} />
      </Poster>
    </At>
  );
}

export const ZoneGift = (props: { gift: Ref<FreeGiftSign>; click: Click }) => (
  <FreeGift {...props} x={668} y={384}>
    <Caption text="JC_FL_5" y={68} size={18} max={144} />
  </FreeGift>
);
