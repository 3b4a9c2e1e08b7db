/** A line for the name, and the price below it. */
import { partsOf, prefab } from '#engine';
import { Dialog, iconPath, Page, PaidButton, TextField } from '#game/common/widgets';
import { GUILD_LIMITS } from '#game/rules/guild';
import { CorpsChangeNameView } from './CorpsChangeNameView';

export default prefab(() => {
  const view = partsOf(CorpsChangeNameView);
  return (
    <Page name="CorpsChangeNameView">
      <CorpsChangeNameView parts={view} />
      <Dialog w={600} h={364} y={440} title="LEGION_46" close={[CorpsChangeNameView, 'onClickClose']}>
        <TextField
          name="nameBox"
          box={view.nameBox}
          x={50}
          y={88}
          w={500}
          hint="LEGION_36"
          markPath={iconPath('pencil')}
          maxLength={2 * GUILD_LIMITS.name}
          changed={[CorpsChangeNameView, 'onTextChanged']}
          ended={[CorpsChangeNameView, 'onEditEnd']}
        />
        <PaidButton
          name="change"
          x={140}
          y={196}
          size={[320, 116]}
          text="LEGION_48"
          mark="gem"
          amount={{ label: view.priceLab }}
          click={[CorpsChangeNameView, 'onClickBtnChange']}
          main
        />
      </Dialog>
    </Page>
  );
});
