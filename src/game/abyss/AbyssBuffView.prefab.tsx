/** A grid of the buffs' cards, over a note that says how long they last. */
import { Layout, partsOf, prefab } from '#engine';
import { At, color, Dialog, Figure, Page, Paragraph, Row, Scroll, Text, Well } from '#game/common/widgets';
import { AbyssBuffView } from './AbyssBuffView';

const WELL = { x: 24, y: 70, w: 658, h: 784 };

export const bundles = ['abyss-map', 'icons-cells'];

export default prefab(() => {
  const view = partsOf(AbyssBuffView);
  return (
    <Page name="AbyssBuffView">
      <AbyssBuffView parts={view} />
      <Dialog w={706} h={1030} title="HERO_BUFF_84" close={[AbyssBuffView, 'onClickClose']}>
        <Well {...WELL} />
        <Scroll
          name="buffs"
          content={view.content}
          x={WELL.x + 3}
          y={WELL.y + 5}
          w={WELL.w - 6}
          h={WELL.h - 8}
          radius={22}
        >
          <Layout type="grid" gapX={11} gapY={14} paddingLeft={10} paddingTop={12} paddingBottom={12} />
        </Scroll>
        <At name="none" ref={view.nullNode} x={353} y={540}>
          <Figure who="boo" scale={0.8} />
          <Text text="HERO_BUFF_118" y={70} size={29} paint={color.muted} anchor="middle" max={600} strong />
        </At>
        <Row x={WELL.x} y={866} w={WELL.w} h={130} paint="#fff0b8">
          <Text text="MINING_TIPS38" x={22} y={26} size={26} strong />
          <Paragraph text="HERO_BUFF_85" x={22} y={60} w={WELL.w - 44} h={68} size={24} paint={color.muted} />
        </Row>
      </Dialog>
    </Page>
  );
});
