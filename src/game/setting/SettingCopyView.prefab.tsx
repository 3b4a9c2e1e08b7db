/** The contact card; somebody looks over its edge. */
import { partsOf, prefab } from '#engine';
import { BalancedText, CandyButton, Dialog, Figure, Page, Row, rowPaint, Text } from '#game/common/widgets';
import { SettingCopyView } from './SettingCopyView';

const PEEK = { x: 300, y: 62, scale: 0.79, active: false };
const BUTTON = { x: 150, y: 282, size: [300, 96] } as const;

export default prefab(() => {
  const view = partsOf(SettingCopyView);
  const peek = [
    <Figure {...PEEK} ref={view.helper} who="bubbles" />,
    <Figure {...PEEK} ref={view.jester} who="jingles" />,
  ];
  return (
    <Page name="SettingCopyView">
      <Dialog titleLabel={view.title} w={600} h={420} y={480} peek={peek} close={[SettingCopyView, 'onClickClose']}>
        <BalancedText name="message" label={view.message} x={300} y={116} w={490} h={104} size={29} />
        <Row ref={view.addressRow} x={60} y={176} w={480} h={76} paint={rowPaint.now}>
          <Text name="address" label={view.address} x={240} y={36} size={28} anchor="middle" max={450} strong />
        </Row>
        <CandyButton
          {...BUTTON}
          name="copy"
          ref={view.copyBtn}
          text="HERO_BUFF_144"
          click={[SettingCopyView, 'onClickBtnCopy']}
        />
        <CandyButton {...BUTTON} name="go" ref={view.gotoBtn} text="TASK_GO" click={[SettingCopyView, 'onClickGoto']} />
      </Dialog>
      <SettingCopyView parts={view} />
    </Page>
  );
});
