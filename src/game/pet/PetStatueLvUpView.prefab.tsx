/** The shrine between two pets, over its new level and its reward. */
import { Label, Node, prefab, ref, refs, Skeleton } from '#engine';
import { GoodsCell } from '#game/common/cells';
import { ArrowRight } from '#game/common/triumph/ChangeRow';
import { Triumph } from '#game/common/triumph/Triumph';
import type { GoodsEntry } from '#game/common/utils/rewardLists';
import { Cells, color, Figure, Heading, Page, Paper, Picture, Text, Title } from '#game/common/widgets';
import { BaseContent } from '#game/module/BaseContent';
import { PetStatueLvUpView } from './PetStatueLvUpView';

export default prefab(() => {
  const [lvLab, lvLab2] = refs(Label, 2);
  const [rewardRow, closeHint] = refs(Node, 2);
  const [admirers, rewardCells] = [refs(Skeleton, 2), ref(BaseContent<GoodsEntry>)];
  return (
    <Page name="PetStatueLvUpView">
      <PetStatueLvUpView {...{ lvLab, lvLab2, rewardRow, rewardCells, admirers, closeHint }} />
      <Triumph paint="#2f8f86" closeHint={closeHint} hintY={1206}>
        <Figure skeleton={admirers[0]} x={140} y={640} scale={0.78} />
        <Figure skeleton={admirers[1]} x={612} y={640} scale={0.78} flip />
        <Picture path="images/pet/shrine" x={245} y={330} w={260} h={330} />
        <Text text="CH_XT_5" x={375} y={696} size={30} max={660} anchor="middle" paint="#e3fff8" strong />
        <Title label={lvLab} x={310} y={762} size={54} anchor="end" paint="#c9efe6" />
        <ArrowRight x={358} y={762} size={68} />
        <Title name="newLevel" label={lvLab2} x={408} y={758} size={72} anchor="start" paint={color.yellow} />
        <Paper ref={rewardRow} x={95} y={840} w={560} h={292}>
          <Heading text="STATUE_UP_TIP_3" x={280} y={58} w={496} />
          <Cells cells={rewardCells} x={280} y={164} item={<GoodsCell />} />
        </Paper>
      </Triumph>
      <Title name="title" text="CH_XT_4" x={375} y={143} w={430} h={92} size={40} />
    </Page>
  );
});
