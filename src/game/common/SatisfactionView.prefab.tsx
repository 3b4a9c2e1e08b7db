/** A dialog that asks whether the player likes the game. */
import { prefab } from '#engine';
import { SatisfactionView } from './SatisfactionView';
import { BalancedText, CandyButton, Dialog, Figure, Icon, Page } from './widgets';

export default prefab(() => (
  <Page name="SatisfactionView">
    <SatisfactionView />
    <Dialog h={600} title="PIC_21" art="images/lettered/PIC_21" close={[SatisfactionView, 'onClickClose']}>
      <Figure who="pail" x={310} y={320} scale={0.72} shadow={80} />
      <Icon icon="heart" x={430} y={140} size={72} turn={14} />
      <Icon icon="heart" x={190} y={176} size={48} turn={-16} />
      <BalancedText text="EXP_01" x={310} y={394} w={520} h={100} size={29} strong />
      <CandyButton
        name="unsatisfied"
        text="EXP_02"
        paint="blue"
        x={32}
        y={464}
        click={[SatisfactionView, 'onClickBtnNot']}
      />
      <CandyButton
        name="satisfied"
        text="EXP_03"
        paint="yellow"
        x={318}
        y={464}
        click={[SatisfactionView, 'onClickBtnSure']}
      />
    </Dialog>
  </Page>
));
