/** The page that celebrates a new team level and shows its rewards. */
import { Label, partsOf, prefab, ref, refs, Skeleton } from '#engine';
import { GoodsCell } from '#game/common/cells';
import { ArrowRight, ChangeRow } from '#game/common/triumph/ChangeRow';
import { Triumph } from '#game/common/triumph/Triumph';
import { Cells, color, Figure, Heading, Page, Paper, RollingNumber, Title } from '#game/common/widgets';
import { HeroLvUpView } from './HeroLvUpView';

export const bundles = ['icons-cells', 'icons-goods', 'kit-banners'];

export default prefab(() => {
  const view = partsOf(HeroLvUpView);
  const squad = refs(Skeleton, 3);
  return (
    <Page name="HeroLvUpView">
      <HeroLvUpView parts={view} squad={squad} />
      <Triumph paint="#6a45b0" text="TEAM_LV_UP" closeHint={view.closeHint} hintY={1240}>
        <Figure skeleton={squad[1]} x={150} y={600} scale={0.8} shadow={64} />
        <Figure skeleton={squad[2]} x={590} y={600} scale={0.8} shadow={64} flip />
        <Figure skeleton={squad[0]} x={375} y={610} shadow={80} />
        <Title text="HERO_UNLOCK_DESC_1" x={375} y={668} size={32} paint="#e6d6ff" />
        <Title name="oldLevel" label={view.oldLevel} x={318} y={738} size={76} anchor="end" paint="#d9c6f5" />
        <ArrowRight x={375} y={738} size={84} />
        <Title name="newLevel" label={view.newLevel} x={430} y={734} size={100} anchor="start" paint={color.yellow} />
        <Paper x={35} y={806} w={680} h={384} />
        <Heading text="STATUE_UP_TIP_3" x={375} y={848} w={616} />
        <Cells name="rewards" cells={view.rewardCells} x={375} y={958} gap={20} max={640} item={<GoodsCell />} />
        {/* Covers the level-up button. A reward in this place would catch the next tap and show its details. */}
        <ChangeRow
          name="rating"
          x={67}
          y={1076}
          w={616}
          mark="fists"
          text="HERO_XINXI_36"
          before={view.oldPower}
          after={ref(Label)}
        >
          <RollingNumber ref={view.newPower} format={String} />
        </ChangeRow>
      </Triumph>
    </Page>
  );
});
