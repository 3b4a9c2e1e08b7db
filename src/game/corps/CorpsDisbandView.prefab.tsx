/** Asks whether to disband the guild, with a line for its name. A frightened hero looks on from behind the dialog. */
import { partsOf, prefab } from '#engine';
import { BalancedText, CandyButton, Dialog, Figure, Page, TextField } from '#game/common/widgets';
import { CorpsDisbandView } from './CorpsDisbandView';

/** More letters than any guild's name has. */
const LONGEST = 64;

export default prefab(() => {
  const view = partsOf(CorpsDisbandView);
  const close = [CorpsDisbandView, 'onClickClose'] as const;
  return (
    <Page name="CorpsDisbandView">
      <CorpsDisbandView parts={view} />
      <Dialog
        w={600}
        h={466}
        y={470}
        title="MINING_TIPS38"
        close={close}
        peek={<Figure who="boo" x={490} y={62} scale={0.86} flip />}
      >
        <BalancedText text="LEGION_28" x={300} y={122} w={480} h={100} size={30} />
        <TextField
          name="nameBox"
          box={view.nameBox}
          x={36}
          y={190}
          w={528}
          hint="LEGION_29"
          maxLength={LONGEST}
          ended={[CorpsDisbandView, 'onEditEnd']}
        />
        <CandyButton
          name="disband"
          x={36}
          y={318}
          size={[236, 100]}
          paint="red"
          text="LEGION_31"
          click={[CorpsDisbandView, 'onClickBtnDisband']}
        />
        <CandyButton name="keep" x={284} y={318} size={[280, 100]} text="LEGION_30" click={close} main />
      </Dialog>
    </Page>
  );
});
