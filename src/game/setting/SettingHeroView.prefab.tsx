/** A locked portrait, enlarged. A tap anywhere closes the screen. */
import { partsOf, prefab } from '#engine';
import { BalancedText, Dialog, Icon, Page, Title } from '#game/common/widgets';
import { Face } from './heads/SettingHeadItem';
import { SettingHeroView } from './SettingHeroView';

export default prefab(() => {
  const view = partsOf(SettingHeroView);
  return (
    <Page name="SettingHeroView">
      <Dialog w={500} h={440} y={430} anywhere={[SettingHeroView, 'onClickClose']}>
        <Face face={view.face} x={165} y={44} size={170} />
        <Icon icon="lock" x={311} y={184} size={70} />
        <Title name="heroName" label={view.nameLab} x={250} y={262} size={38} max={420} />
        <BalancedText text="SETTING_UNLOCK_CONDITION" x={250} y={344} w={400} h={100} size={28} />
      </Dialog>
      <SettingHeroView parts={view} />
    </Page>
  );
});
