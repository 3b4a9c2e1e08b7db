/** How much time is saved, and the two ways to pay. */

import { partsOf, prefab } from '#engine';
import { BalancedText, CandyButton, Dialog, Icon, Page, PaidButton } from '#game/common/widgets';
import { BlacksmithTimeTipView } from './BlacksmithTimeTipView';
import { PeekingSmith } from './parts/PeekingSmith';

const BUTTON = { y: 262, size: [264, 112] } as const;
const SIGN = { x: 30, y: 4, size: 62, turn: -14 };

export default prefab(() => {
  const view = partsOf(BlacksmithTimeTipView);
  const free = { ...BUTTON, x: 308, paint: 'green', click: [BlacksmithTimeTipView, 'onClickFree'] } as const;
  return (
    <Page name="BlacksmithTimeTipView">
      <BlacksmithTimeTipView parts={view} />
      <Dialog
        w={600}
        h={424}
        y={470}
        title="MINING_TIPS38"
        close={[BlacksmithTimeTipView, 'onClickClose']}
        peek={<PeekingSmith />}
      >
        <BalancedText label={view.desc} x={300} y={156} w={500} h={160} size={30} rich />
        <PaidButton
          name="paid"
          text="TJP_64"
          paint="blue"
          x={28}
          {...BUTTON}
          mark=""
          markSprite={view.coin}
          amount={{ label: view.price }}
          click={[BlacksmithTimeTipView, 'onClickPaid']}
        />
        <CandyButton name="nor" ref={view.nor} text="TJP_65" {...free}>
          <Icon icon="camera" {...SIGN} />
        </CandyButton>
        <CandyButton name="vip" ref={view.vip} text="VIP_PRIVILEGE" {...free}>
          <Icon icon="crown" {...SIGN} />
        </CandyButton>
      </Dialog>
    </Page>
  );
});
