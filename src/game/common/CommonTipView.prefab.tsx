/** A dialog with a message and one or two buttons. */
import { partsOf, prefab } from '#engine';
import { CommonTipView } from './CommonTipView';
import { At, BalancedText, CandyButton, Dialog, Figure, Page } from './widgets';

const MESSAGE = { x: 300, y: 156, w: 500, h: 170, size: 30 };

export default prefab(() => {
  const view = partsOf(CommonTipView);
  const confirm = [CommonTipView, 'onClickBtnSure'] as const;
  const close = [CommonTipView, 'onClickClose'] as const;
  return (
    <Page name="CommonTipView">
      <CommonTipView parts={view} />
      <Dialog
        w={600}
        h={400}
        y={490}
        titleLabel={view.Title}
        close={close}
        peek={<Figure who="crumb" x={121} y={60} scale={0.86} />}
      >
        <BalancedText {...MESSAGE} name="message" label={view.Desc} />
        <BalancedText {...MESSAGE} name="message" label={view.DescRichText} rich />
        <CandyButton
          name="confirm"
          ref={view.BtnType_1}
          x={150}
          y={262}
          size={[300, 96]}
          label={view.BtnLabel}
          click={confirm}
          main
        />
        <At ref={view.BtnType_2} y={264}>
          <CandyButton name="cancel" x={36} size={[252, 92]} paint="blue" text="HERO_CANCEL" click={close} />
          <CandyButton name="confirm" x={312} size={[252, 92]} text="COMMON_CONFIRM" click={confirm} main />
        </At>
      </Dialog>
    </Page>
  );
});
