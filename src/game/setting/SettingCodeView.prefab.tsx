/** The field for the code, under a present. */
import { partsOf, prefab } from '#engine';
import { CandyButton, Dialog, Icon, Page, TextField } from '#game/common/widgets';
import { SettingCodeView } from './SettingCodeView';

export const bundles = ['setting-presents'];

export default prefab(() => {
  const view = partsOf(SettingCodeView);
  return (
    <Page name="SettingCodeView">
      <Dialog
        title="SETTING_EXCHANGE_CODE"
        w={600}
        h={340}
        y={470}
        peek={<Icon path="images/setting/gift" x={301} y={-97} size={170} />}
        close={[SettingCodeView, 'onClickClose']}
      >
        <TextField
          name="field"
          box={view.editBox}
          x={50}
          y={84}
          w={500}
          maxLength={32}
          hint="SETTING_INPUT_CODE"
          ended={[SettingCodeView, 'onEditEndCodeText']}
        />
        <CandyButton
          name="confirm"
          x={150}
          y={196}
          size={[300, 100]}
          text="HERO_BUFF_135"
          click={[SettingCodeView, 'onClickExchange']}
        />
      </Dialog>
      <SettingCodeView parts={view} />
    </Page>
  );
});
