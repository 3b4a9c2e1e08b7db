/** The division's rosette on rays in the colour of the outcome. */
import { Mask, Node, partsOf, prefab, refs } from '#engine';
import { CandyButton, Dialog, Disc, Flat, HStack, Icon, light, Page, Rays, Text, Title } from '#game/common/widgets';
import { NewYearBossRanksEndView } from './NewYearBossRanksEndView';

export const bundles = ['island-league'];

const PAINTS = ['#ffc431', '#6fbdf5', '#8e9cba'];
const STAGE = { x: 24, y: 24, w: 572, h: 352, radius: 32 };

export default prefab(() => {
  const view = partsOf(NewYearBossRanksEndView);
  const grounds = refs(Node, PAINTS.length);
  return (
    <Page name="NewYearBossRanksEndView">
      <NewYearBossRanksEndView parts={view} grounds={grounds} />
      <Dialog h={726}>
        {PAINTS.map((paint, i) => (
          <Flat ref={grounds[i]} {...STAGE} paint={paint}>
            <Mask radius={STAGE.radius} />
            <Rays x={286} y={152} r={420} paint={light(paint, 0.35)} count={16} />
            <Disc x={286} y={152} r={130} paint={light(paint, 0.6)} opacity={180} />
          </Flat>
        ))}
        <Flat {...STAGE} line={5} />
        <Icon sprite={view.GradeIcon} x={310} y={172} size={216} />
        <Title label={view.GradeLab} x={310} y={326} size={46} max={500} />
        <HStack x={310} y={440} gap={12}>
          <Icon icon="ranking" size={72} />
          <Title name="rank" label={view.RankLab} size={64} paint="#ffe08a" />
        </HStack>
        <HStack x={310} y={528} gap={8}>
          <Icon ref={view.UpNode} icon="rise" size={54} />
          <Icon ref={view.DownNode} icon="fall" size={54} />
          <Text name="outcome" label={view.outcome} size={32} max={490} strong />
        </HStack>
        <CandyButton
          name="confirm"
          x={135}
          y={580}
          size={[350, 108]}
          text="COMMON_CONFIRM"
          click={[NewYearBossRanksEndView, 'onClickClose']}
        />
      </Dialog>
    </Page>
  );
});
