/** The score, above the three rounds. */
import { Node, partsOf, prefab, refs } from '#engine';
import { CandyButton, Dialog, Page, TapToClose, Title } from '#game/common/widgets';
import { PvpPlayerInfoItem, RoundRow } from './match/PvpPlayerInfoItem';
import { PvpRecordInfoView } from './PvpRecordInfoView';
import { ROUND_NAMES } from './stages';

export default prefab(() => {
  const view = partsOf(PvpRecordInfoView);
  const [ItemList, CheckBtns] = [refs(PvpPlayerInfoItem, 3), refs(Node, 3)];
  const close = [PvpRecordInfoView, 'onClickClose'] as const;
  return (
    <Page name="PvpRecordInfoView">
      <PvpRecordInfoView parts={view} ItemList={ItemList} CheckBtns={CheckBtns} />
      <Dialog w={714} h={1126} y={100} title="KF_JDC_18" close={close} anywhere={close}>
        <Title name="score" label={view.ScoreLab} x={357} y={84} size={56} />
        {ROUND_NAMES.map((text, round) => (
          <RoundRow name={`round${round + 1}`} item={ItemList[round]} text={text} x={28} y={118 + round * 325}>
            <CandyButton
              name="view"
              ref={CheckBtns[round]}
              {...({ x: 530, y: -3, size: [128, 52], paint: 'blue' } as const)}
              text="JC_FL_16"
              click={[PvpRecordInfoView, 'onClickBtnCheck', String(round + 1)]}
            />
          </RoundRow>
        ))}
      </Dialog>
      <TapToClose y={1272} />
    </Page>
  );
});
