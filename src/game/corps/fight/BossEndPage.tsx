/** The page after every fight with the guild's boss: how far the damage came, and what it has brought. */
import { ref, Skeleton } from '#engine';
import { GoodsCell } from '#game/common/cells';
import { rewardObjectToList } from '#game/common/utils/rewardLists';
import {
  At,
  BalancedText,
  Bar,
  Blocker,
  Burst,
  CandyButton,
  Cells,
  color,
  Figure,
  Icon,
  Page,
  Paper,
  Ribbon,
  Slab,
  SlideIn,
  showHero,
  Title,
  Well,
} from '#game/common/widgets';
import type { Rewards } from '#game/data/records';
import type { HeroRow } from '#game/data/tables';
import { StatisticsButton } from '#game/fight/ending/EndPanel';
import type { PageButtons } from '#game/fight/FightMode';
import { BaseContent } from '#game/module/BaseContent';
import { BOSS_SCALES } from './bossScales';
import { boxCountText, damageProgress } from './damageTiers';

interface HuntResult {
  boss: HeroRow;
  bossType: number;
  damage: number;
  boxes: number;
  rewards: Rewards;
  isRecord: boolean;
}

export function BossEndPage({
  boss,
  bossType,
  damage,
  boxes,
  rewards,
  isRecord,
  close,
  statistics,
}: HuntResult & PageButtons) {
  const [figure, cells] = [ref(Skeleton), ref(BaseContent)];
  const { share, text } = damageProgress(bossType, damage);
  const goods = rewardObjectToList(rewards);
  const page = (
    <Page name="bossEndNode">
      <SlideIn />
      <Blocker />
      <Burst paint="#e87a28" y={360} />
      <Figure skeleton={figure} x={375} y={490} scale={0.8 * (BOSS_SCALES[boss.uuid] ?? 1)} shadow={150} flip />
      <Ribbon x={35} y={474} w={680} h={124} paint="yellow" text={boss.name} />
      <Paper x={32} y={622} w={686} h={510} />
      <Bar name="damage" x={62} y={690} w={520} h={46} paint="yellow" share={share} string={text} />
      <Icon icon="chestGold" x={640} y={700} size={96} />
      <Title name="boxes" string={boxCountText(boxes)} x={644} y={746} size={36} />
      <Slab
        name="record"
        x={520}
        y={580}
        w={184}
        h={60}
        turn={7}
        radius={26}
        paint={color.red}
        cutY={7}
        rim={4}
        active={isRecord}
      >
        <Title text="CORPS_RECORD" x={92} y={28} size={27} max={160} />
      </Slab>
      <Well x={60} y={780} w={630} h={310} />
      <Cells name="rewards" cells={cells} item={<GoodsCell />} x={375} y={935} w={580} gap={24} gapY={18} />
      <At name="nothing" active={goods.length === 0}>
        <Icon icon="chestWood" x={375} y={890} size={130} />
        <BalancedText text="CORPS_NO_BOX" x={375} y={1006} w={580} size={26} paint={color.muted} strong />
      </At>
      <StatisticsButton click={statistics} />
      <CandyButton name="confirm" x={185} y={1146} size="large" text="COMMON_CONFIRM" click={close} main />
    </Page>
  );
  showHero(figure.value, boss.uuid);
  cells.value.setData(goods);
  if (goods.length > 0) cells.value.actBaseListShow(true, 0.25);
  return page;
}
