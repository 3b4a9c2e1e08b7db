/** Tabs at the left, their zones at the right. */
import { partsOf, prefab } from '#engine';
import { Dialog, Icon, List, Page, Tappable, Text, Well } from '#game/common/widgets';
import { SettingServerView } from './SettingServerView';
import { ZoneCell } from './zones/SettingServerItem';
import { TAB, ZoneTab, ZoneTabCell } from './zones/SettingServerToggleItem';

export default prefab(() => {
  const view = partsOf(SettingServerView);
  return (
    <Page name="SettingServerView">
      <Dialog title="HERO_BUFF_186" w={700} h={900} close={[SettingServerView, 'onClickClose']}>
        <ZoneTab
          name="recommended"
          x={30}
          y={70}
          choice={view.recommended}
          words={{ text: 'HERO_BUFF_187' }}
          click={[SettingServerView, 'onClickBtnToggle', '-1']}
        />
        <List
          list={view.Toggles}
          item={<ZoneTabCell click={[SettingServerView, 'onClickBtnToggle']} />}
          x={30}
          y={70 + TAB.h + TAB.gap}
          w={TAB.w}
          h={610}
          spacing={TAB.gap}
        />
        <Well x={238} y={70} w={432} h={702}>
          <List
            name="zones"
            list={view.BaseList}
            item={<ZoneCell />}
            x={4}
            y={6}
            w={424}
            h={692}
            radius={20}
            top={10}
            bottom={10}
            spacing={12}
          />
        </Well>
        <Tappable
          name="BtnDelete"
          ref={view.BtnDelete}
          x={30}
          y={786}
          w={300}
          h={68}
          click={[SettingServerView, 'onClickBtnDelete']}
        >
          <Icon icon="trash" x={24} y={34} size={40} />
          <Text text="HERO_BUFF_190" x={52} y={35} size={24} max={244} paint="#b1244f" strong />
        </Tappable>
      </Dialog>
      <SettingServerView parts={view} />
    </Page>
  );
});
