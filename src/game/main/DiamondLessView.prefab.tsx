/** The dialog about too few diamonds. */
import { prefab } from '#engine';
import { BalancedText, CandyButton, Dialog, Figure, Page } from '#game/common/widgets';
import { DiamondLessView } from './DiamondLessView';

export default prefab(() => {
  return (
    <Page name="DiamondLessView">
      <DiamondLessView />
      <Dialog
        h={380}
        y={520}
        title="LIMIT_DIAMOND"
        paint="red"
        close={[DiamondLessView, 'onClickClose']}
        peek={<Figure who="pail" animation="idle_slow" x={310} y={46} scale={0.86} />}
      >
        <BalancedText name="message" text="LIMIT_DIAMOND_GO" x={310} y={134} w={540} h={130} size={32} />
        <CandyButton
          name="go"
          x={145}
          y={212}
          size={[330, 108]}
          text="TASK_GO"
          click={[DiamondLessView, 'onClickGet']}
          main
        />
      </Dialog>
    </Page>
  );
});
