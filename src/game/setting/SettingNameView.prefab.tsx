/** The field for the name, over a button that shows the price. */
import { partsOf, prefab } from '#engine';
import { Dialog, iconPath, Page, PaidButton, TextField } from '#game/common/widgets';
import { LONGEST_NAME } from '#game/rules/playerName';
import { SettingNameView } from './SettingNameView';

export default prefab(() => {
  const view = partsOf(SettingNameView);
  return (
    <Page name="SettingNameView">
      <Dialog title="SETTING_CHANGE_NAME" w={600} h={340} y={440} close={[SettingNameView, 'onClickClose']}>
        <TextField
          name="field"
          box={view.editBox}
          x={50}
          y={84}
          w={500}
          maxLength={LONGEST_NAME}
          hint="SETTING_INPUT_NAME"
          markPath={iconPath('pencil')}
        />
        <PaidButton
          name="confirm"
          x={150}
          y={196}
          size={[300, 100]}
          mark="gem"
          amount={{ label: view.price }}
          click={[SettingNameView, 'onClickChange']}
        />
      </Dialog>
      <SettingNameView parts={view} />
    </Page>
  );
});
