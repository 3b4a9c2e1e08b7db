/** The reasons for which a player can be reported, over a red button. */
import { partsOf, prefab } from '#engine';
import { REASON_ROW, ReasonRow } from './GratitudeItem';
import { GratitudeView } from './GratitudeView';
import { CandyButton, Cells, Dialog, Page } from './widgets';

export default prefab(() => {
  const view = partsOf(GratitudeView);
  return (
    <Page name="GratitudeView">
      <GratitudeView parts={view} />
      <Dialog w={600} h={676} title="REPORT_6" close={[GratitudeView, 'onClickClose']}>
        <Cells cells={view.reasons} item={<ReasonRow />} x={300} y={286} w={REASON_ROW.w} />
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
