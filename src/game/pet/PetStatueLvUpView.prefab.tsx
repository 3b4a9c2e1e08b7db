/** The shrine between two pets, over its new level and its reward. */
import { partsOf, prefab, refs, Skeleton } from '#engine';
import { GoodsCell } from '#game/common/cells';
import { ArrowRight } from '#game/common/triumph/ChangeRow';
import { Triumph } from '#game/common/triumph/Triumph';
import { Cells, color, Figure, Heading, Page, Paper, Picture, Text, Title } from '#game/common/widgets';
import { PetStatueLvUpView } from './PetStatueLvUpView';

export const bundles = ['kit-banners'];

export default prefab(() => {
  const view = partsOf(PetStatueLvUpView);
  const admirers = refs(Skeleton, 2);
  return (
    <Page name="PetStatueLvUpView">
      <PetStatueLvUpView parts={view} admirers={admirers} />
      <Triumph paint="#2f8f86" closeHint={view.closeHint} hintY={1206}>
        <Figure skeleton={admirers[0]} x={140} y={640} scale={0.78} />
        <Figure skeleton={admirers[1]} x={612} y={640} scale={0.78} flip />
        <Picture path="images/pet/shrine" x={245} y={330} w={260} h={330} />
        <Text text="CH_XT_5" x={375} y={696} size={30} max={660} anchor="middle" paint="#e3fff8" strong />
        <Title label={view.lvLab} x={310} y={762} size={54} anchor="end" paint="#c9efe6" />
        <ArrowRight x={358} y={762} size={68} />
        <Title name="newLevel" label={view.lvLab2} x={408} y={758} size={72} anchor="start" paint={color.yellow} />
        <Paper ref={view.rewardRow} x={95} y={840} w={560} h={292}>
          <Heading text="STATUE_UP_TIP_3" x={280} y={58} w={496} />
          <Cells cells={view.rewardCells} x={280} y={164} item={<GoodsCell />} />
        </Paper>
      </Triumph>
      <Title name="title" text="CH_XT_4" x={375} y={143} w={430} h={92} size={40} />
    </Page>
  );
});
