/** The question before a search. */
import { prefab } from '#engine';
import { CandyButton, Dialog, Even, Figure, Page } from '#game/common/widgets';
import { MineSearchTipView } from './MineSearchTipView';

const close = [MineSearchTipView, 'onClickClose'] as const;
const BUTTON = { y: 264, size: [252, 92] } as const;

export default prefab(() => (
  <Page name="MineSearchTipView">
    <MineSearchTipView />
    <Dialog
      w={600}
      h={400}
      y={490}
      title="MINING_TIPS38"
      close={close}
      peek={<Figure who="meg" x={121} y={60} scale={0.86} />}
    >
      <Even text="MINING_TIPS16" x={300} y={156} w={500} h={170} size={30} />
      <CandyButton name="no" {...BUTTON} x={36} paint="blue" text="MINING_TIPS40" click={close} />
      <CandyButton
        name="yes"
        {...BUTTON}
        x={312}
        text="MINING_TIPS39"
        click={[MineSearchTipView, 'onClickSure']}
        main
      />
    </Dialog>
  </Page>
));
