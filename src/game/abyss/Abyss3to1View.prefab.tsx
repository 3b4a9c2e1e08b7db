/** Three cards under a ribbon, and two buttons that ask for a video: other cards, or all three. */
import { partsOf, prefab, refs, Sprite } from '#engine';
import { At, CandyButton, HStack, Page, Ribbon, Text, Veil } from '#game/common/widgets';
import { Abyss3to1View } from './Abyss3to1View';
import { AbyssBuffItem, BuffCard, CARD } from './buffs/AbyssBuffItem';

const GAP = 14;
const LEFT = (750 - 3 * CARD.w - 2 * GAP) / 2;
/** A button's place and size, from the point that its `HStack` gives it. */
const BUTTON = { y: -52, size: [320, 104], mark: 'camera' } as const;

export const bundles = ['abyss-map', 'icons-cells', 'kit-banners'];

export default prefab(() => {
  const [cards, vipMarks] = [refs(AbyssBuffItem, 3), refs(Sprite, 2)];
  const view = partsOf(Abyss3to1View);
  return (
    <Page name="Abyss3to1View">
      <Abyss3to1View parts={view} cards={cards} vipMarks={vipMarks} />
      <Veil alpha={0.78} />
      <Ribbon x={20} y={300} w={710} h={112} paint="yellow" size={46} text="HERO_BUFF_82" />
      {cards.map((item, place) => (
        <BuffCard
          name={`card${place + 1}`}
          item={item}
          x={LEFT + place * (CARD.w + GAP)}
          y={place === 1 ? 470 : 484}
          click={[Abyss3to1View, 'onClickBuff', String(place + 1)]}
        />
      ))}
      <HStack x={375} y={1012} gap={GAP}>
        <At width={320}>
          <CandyButton
            name="refresh"
            {...BUTTON}
            x={-160}
            paint="blue"
            markSprite={vipMarks[0]}
            text="INVITE_CHANGE"
            click={[Abyss3to1View, 'onClickChange']}
          />
          <Text name="remaining" label={view.remainCntLab} y={84} size={26} paint="#f0e4ff" anchor="middle" rich />
        </At>
        <CandyButton
          name="all"
          ref={view.allWant}
          {...BUTTON}
          markSprite={vipMarks[1]}
          text="HERO_BUFF_83"
          click={[Abyss3to1View, 'onClickAll']}
          main
        />
      </HStack>
    </Page>
  );
});
