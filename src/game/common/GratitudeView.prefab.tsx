/** The reasons over a red button. */
import { prefab, ref } from '#engine';
import { BaseContent } from '#game/module/BaseContent';
import { REASON, type Reason, ReasonRow } from './GratitudeItem';
import { GratitudeView } from './GratitudeView';
import { CandyButton, Cells, Dialog, Page } from './widgets';

export default prefab(() => {
  const reasons = ref(BaseContent<Reason>);
  return (
    <Page name="GratitudeView">
      <GratitudeView reasons={reasons} />
      <Dialog w={600} h={676} title="REPORT_6" close={[GratitudeView, 'onClickClose']}>
        <Cells cells={reasons} item={<ReasonRow />} x={300} y={286} w={REASON.w} />
        <CandyButton
          name="report"
          x={150}
          y={528}
          size={[300, 100]}
          paint="red"
          text="REPORT_7"
          click={[GratitudeView, 'onClickReport']}
        />
      </Dialog>
    </Page>
  );
});
