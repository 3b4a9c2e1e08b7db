/** Three tabs on a sheet: a clock, the player's standing, and a list. */
import { type Label, partsOf, prefab, type Ref, refs, type Sprite } from '#engine';
import { PRIZE_ROW, RankPrizeRow } from '#game/common/players';
import {
  At,
  Bar,
  Box,
  Choice,
  CloseButton,
  color,
  DarkBar,
  Icon,
  List,
  Page,
  Paper,
  Ribbon,
  Tab,
  Text,
  Title,
  Veil,
  Well,
} from '#game/common/widgets';
import { BadgePrizeRow } from './ArenaRewardBadgeItem';
import { ArenaRewardView } from './ArenaRewardView';
import { SeasonClock } from './season';

const TOP = 262;
const WELL = { x: 46, y: 520, w: 658, h: 644 };
const WINDOW = { x: 50, y: 525, w: 650, h: 635, radius: 20, top: 11, bottom: 11, spacing: PRIZE_ROW.gap };
const TABS = ['HERO_BUFF_289', 'HERO_BUFF_290', 'HERO_BUFF_291'];

const NamedBadge = ({ x, icon, label }: { x: number; icon: Ref<Sprite>; label: Ref<Label> }) => (
  <At x={x} y={TOP + 168}>
    <Icon sprite={icon} size={92} />
    <Title label={label} y={64} size={26} max={118} />
  </At>
);

export const bundles = ['arena-badges'];

export default prefab(() => {
  const view = partsOf(ArenaRewardView);
  const tabs = refs(Choice, TABS.length);
  return (
    <Page name="ArenaRewardView">
      <ArenaRewardView parts={view} tabs={tabs} />
      <Veil />
      <Box name="effectNode" w={750} h={1334}>
        <At>
          {TABS.map((text, tab) => (
            <Tab
              name={`tab${tab}`}
              text={text}
              choice={tabs[tab]}
              x={56 + tab * 216}
              y={TOP - 78}
              w={206}
              click={[ArenaRewardView, 'onClickToggle', String(tab)]}
            />
          ))}
          <Paper x={22} y={TOP} w={706} h={950} />
        </At>
        <SeasonClock label={view.TimeLab} x={375} y={TOP + 52} />
        <Text label={view.TipLab} x={375} y={TOP + 99} size={23} anchor="middle" paint={color.muted} max={650} />
        <Well {...WELL} />
        <At ref={view.badgeNode}>
          <NamedBadge x={106} icon={view.NowBadgeIcon} label={view.NowBadgeLab} />
          <Bar
            name="progress"
            bar={view.BadgeProgress}
            label={view.BadgeScoreLab}
            x={172}
            y={TOP + 152}
            w={406}
            h={38}
            paint="yellow"
          />
          <NamedBadge x={644} icon={view.NextBadgeIcon} label={view.NextBadgeLab} />
          <List name="badges" list={view.BadgeList} item={<BadgePrizeRow />} {...WINDOW} />
        </At>
        <At ref={view.RankNode}>
          <DarkBar x={170} y={TOP + 150} w={410} h={64} alpha={0.86} />
          <Icon icon="ranking" x={208} y={TOP + 180} size={62} />
          <Title name="ownRank" label={view.RankLab} x={394} y={TOP + 182} size={30} max={320} />
          <List name="ranks" list={view.rankList} item={<RankPrizeRow />} {...WINDOW} />
        </At>
        <Ribbon x={115} y={88} text="COMMON_RWD" art="images/lettered/COMMON_RWD" />
        <CloseButton x={662} y={104} click={[ArenaRewardView, 'onClickClose']} />
      </Box>
    </Page>
  );
});
