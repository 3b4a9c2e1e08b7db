/** The guild's rank and the time left, over a table of three columns. */
import { partsOf, prefab } from '#engine';
import { Countdown, color, Dialog, HStack, Icon, Page, Text } from '#game/common/widgets';
import { RankRewardRow, REWARD_COLUMNS } from './boss/CorpsBossRewardRankItem';
import { CorpsBossRewardView } from './CorpsBossRewardView';
import { WELL_MARGINS, WellList } from './WellList';

const WELL = { x: 28, y: 186, w: 634, h: 744 };
const HEADINGS = {
  LEGION_96: REWARD_COLUMNS.rank,
  LEGION_97: REWARD_COLUMNS.personal,
  LEGION_98: REWARD_COLUMNS.guild,
};
const NOTE = { anchor: 'middle', paint: color.muted, strong: true } as const;

export default prefab(() => {
  const view = partsOf(CorpsBossRewardView);
  return (
    <Page name="CorpsBossRewardView">
      <CorpsBossRewardView parts={view} />
      <Dialog w={690} h={1046} title="COMMON_RWD" close={[CorpsBossRewardView, 'onClickClose']}>
        <Text name="rank" label={view.rankLab} x={345} y={80} size={30} anchor="middle" max={600} strong />
        <HStack x={345} y={120} gap={6}>
          <Icon icon="clock" size={38} />
          <Text text="LEGION_67" size={25} {...NOTE} />
          <Text name="time" size={25} paint="#c8431f" strong>
            <Countdown ref={view.countdown} />
          </Text>
        </HStack>
        {Object.entries(HEADINGS).map(([text, x]) => (
          <Text text={text} x={WELL.x + WELL_MARGINS / 2 + x} y={164} size={25} {...NOTE} />
        ))}
        <WellList {...WELL} list={view.list} item={<RankRewardRow />} />
        <Text text="LEGION_69" x={345} y={974} size={23} max={620} {...NOTE} />
      </Dialog>
    </Page>
  );
});
