/** The dialog about too few diamonds. */
import { Label, prefab, ref } from '#engine';
import { CandyButton, Dialog, Even, Figure, Page } from '#game/common/widgets';
import { DiamondLessView } from './DiamondLessView';

export default prefab(() => {
  const [message, buttonLabel] = [ref(Label), ref(Label)];
  return (
    <Page name="DiamondLessView">
      <DiamondLessView message={message} buttonLabel={buttonLabel} />
      <Dialog
        h={380}
        y={520}
        title="LIMIT_DIAMOND"
        paint="red"
        close={[DiamondLessView, 'onClickClose']}
        peek={<Figure who="pail" animation="idle_slow" x={310} y={46} scale={0.86} />}
      >
        <Even name="message" label={message} x={310} y={134} w={540} h={130} size={32} />
        <CandyButton
          name="go"
          x={145}
          y={212}
          size={[330, 108]}
          label={buttonLabel}
          click={[DiamondLessView, 'onClickGet']}
          main
        />
      </Dialog>
    </Page>
  );
});
