/** Two rows: one for the store's account, one for playing as a guest. */
import { partsOf, prefab } from '#engine';
import { BalancedText, color, Dialog, iconPath, Page } from '#game/common/widgets';
import { StoreRow, WayRow } from './account/WayRow';
import { SettingLoginWayView } from './SettingLoginWayView';

export const bundles = ['setting-ways', 'icons-home'];

export default prefab(() => {
  const view = partsOf(SettingLoginWayView);
  return (
    <Page name="SettingLoginWayView">
      <Dialog title="ACCOUNT_2" h={460} close={[SettingLoginWayView, 'onClickClose']}>
        <StoreRow
          name="store"
          y={80}
          choice={view.storeRow}
          action="ACCOUNT_5"
          done="ACCOUNT_6"
          click={[SettingLoginWayView, 'onClickLogin1']}
        />
        <WayRow
          name="guest"
          y={206}
          path={iconPath('backpack')}
          words={{ text: 'ACCOUNT_GUEST' }}
          choice={view.guestRow}
          action="ACCOUNT_4"
          done="ACCOUNT_6"
          click={[SettingLoginWayView, 'onClickLogin2']}
        />
        <BalancedText text="ACCOUNT_3" x={310} y={376} w={520} h={90} size={25} paint={color.muted} />
      </Dialog>
      <SettingLoginWayView parts={view} />
    </Page>
  );
});
