/** The boss in its clearing. The paper below shows its skill, the row of boxes, and the button for the fight. */
import { partsOf, prefab } from '#engine';
import { GoodsTip } from '#game/common/cells/GoodsTip';
import { Scenery } from '#game/common/scenery/Scenery';
import {
  AboveHomeBar,
  At,
  BalancedText,
  BelowNotch,
  Blocker,
  Bottom,
  CandyButton,
  color,
  Entry,
  Figure,
  Icon,
  List,
  LowerPaper,
  Page,
  Ribbon,
  RoundButton,
  Row,
  SlideIn,
  Text,
  TimeLeft,
  Title,
  Top,
  Well,
} from '#game/common/widgets';
import { BossBoxCell } from './boss/CorpsBossBoxItem';
import { CorpsBossView } from './CorpsBossView';

const SHEET = 760;

export const bundles = ['scenery-hunt'];

export default prefab(() => {
  const view = partsOf(CorpsBossView);
  const click = (method: string) => [CorpsBossView, method] as const;
  return (
    <Page name="CorpsBossView">
      <CorpsBossView parts={view} />
      <SlideIn />
      <Blocker />
      <Bottom>
        <AboveHomeBar />
        <At x={375} y={667 - 135}>
          <Scenery place="hunt" />
        </At>
        <Figure name="boss" skeleton={view.boss} animation="idle_slow" x={375} y={682} scale={0.86} />
        <LowerPaper y={SHEET} />
        <Row x={24} y={SHEET + 24} w={702} h={112} paint="#fff0c4">
          <Icon sprite={view.skillIcon} x={58} y={53} size={90} />
          <BalancedText
            name="skill"
            label={view.skillLab}
            x={118}
            y={53}
            w={564}
            h={92}
            size={25}
            paint="#6d4433"
            anchor="start"
            rich
          />
        </Row>
        <Icon icon="target" x={46} y={SHEET + 168} size={44} />
        <Text text="LEGION_63" x={76} y={SHEET + 168} size={27} paint={color.muted} strong />
        <Title name="best" label={view.damageLab} x={726} y={SHEET + 168} size={34} anchor="end" paint={color.gold} />
        <Well x={24} y={SHEET + 196} w={702} h={210} />
        <List
          name="boxes"
          list={view.boxes}
          item={<BossBoxCell />}
          x={28}
          y={SHEET + 202}
          w={694}
          h={200}
          radius={20}
          left={10}
          right={10}
          spacing={8}
          horizontal
        />
        <CandyButton
          name="challenge"
          x={185}
          y={SHEET + 426}
          size="large"
          mark="battle"
          text="COMMON_CHALLENGE"
          click={click('onClickBattle')}
          main
        />
      </Bottom>
      <Top>
        <BelowNotch />
        <RoundButton name="back" mark="back" x={20} y={60} size={76} click={click('onClickClose')} />
        <Ribbon name="bossName" x={115} y={56} paint="red" label={view.nameLab} />
        <TimeLeft x={375} y={154} anchor="middle" text="LEGION_67" time={view.timeLab} />
        <Entry name="help" x={648} y={176} mark="help" text="LEGION_61" click={click('onClickHelp')} />
        <Entry name="ranking" x={648} y={300} mark="ranking" text="LEGION_62" click={click('onClickRank')} />
        <Entry name="rewards" x={648} y={424} mark="gift" text="COMMON_RWD" click={click('onClickReward')} />
      </Top>
      <GoodsTip goodsTip={view.goodsTip} />
    </Page>
  );
});
