/** The store's account, and what connecting it is good for. */
import { partsOf, prefab } from '#engine';
import { BalancedText, color, Dialog, Page } from '#game/common/widgets';
import { StoreRow } from './account/WayRow';
import { SettingBindingView } from './SettingBindingView';

export const bundles = ['setting-ways'];

export default prefab(() => {
  const view = partsOf(SettingBindingView);
  return (
    <Page name="SettingBindingView">
      <Dialog title="SET_LAG_1" h={340} close={[SettingBindingView, 'onClickClose']}>
        <StoreRow
          name="store"
          y={80}
          choice={view.hasBind}
          action="SET_LAG_3"
          done="SET_LAG_4"
          click={[SettingBindingView, 'onClickBinding']}
        />
        <BalancedText text="SET_LAG_2" x={310} y={252} w={520} h={90} size={25} paint={color.muted} />
      </Dialog>
      <SettingBindingView parts={view} />
    </Page>
  );
});
