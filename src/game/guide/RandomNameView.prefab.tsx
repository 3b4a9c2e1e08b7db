/** The field with a die beside it; the narrator looks on. */
import { partsOf, prefab } from '#engine';
import { Narrator } from '#game/common/Narrator';
import { At, CandyButton, Dialog, Page, RoundButton, TextField } from '#game/common/widgets';
import { LONGEST_NAME } from '#game/rules/playerName';
import { RandomNameView } from './RandomNameView';

export const bundles = ['narrator', 'icons-rare-goods'];

export default prefab(() => {
  const view = partsOf(RandomNameView);
  const peek = (
    <At x={300}>
      <Narrator ref={view.narrator} />
    </At>
  );
  return (
    <Page name="RandomNameView">
      <Dialog title="SETTING_CHANGE_NAME" w={600} h={350} y={640} peek={peek} close={[RandomNameView, 'onClickClose']}>
        <TextField
          name="field"
          box={view.editBox}
          x={44}
          y={86}
          w={420}
          maxLength={LONGEST_NAME}
          hint="SETTING_INPUT_NAME"
        />
        <RoundButton name="random" mark="dice" x={476} y={80} size={82} click={[RandomNameView, 'onClickRandom']} />
        <CandyButton
          name="confirm"
          x={135}
          y={200}
          size={[330, 108]}
          text="COMMON_CONFIRM"
          click={[RandomNameView, 'onClickChange']}
        />
      </Dialog>
      <RandomNameView parts={view} />
    </Page>
  );
});
