/** A question with two buttons. */
import { prefab } from '#engine';
import { CandyButton, Dialog, Even, Figure, Page } from '#game/common/widgets';
import { EliteTroopLessView } from './EliteTroopLessView';

const close = [EliteTroopLessView, 'onClickClose'] as const;

export default prefab(() => (
  <Page name="EliteTroopLessView">
    <EliteTroopLessView />
    <Dialog
      w={600}
      h={400}
      y={490}
      title="MINING_TIPS38"
      close={close}
      peek={<Figure who="ladle" x={121} y={60} scale={0.86} />}
    >
      <Even text="Elite_12" x={300} y={156} w={500} h={170} size={30} />
      <CandyButton name="cancel" x={36} y={264} size={[252, 92]} paint="blue" text="HERO_CANCEL" click={close} />
      <CandyButton
        name="confirm"
        x={312}
        y={264}
        size={[252, 92]}
        text="COMMON_CONFIRM"
        click={[EliteTroopLessView, 'onClickSure']}
        main
      />
    </Dialog>
  </Page>
));
