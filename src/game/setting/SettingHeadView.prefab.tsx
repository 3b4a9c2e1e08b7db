/** All portraits, four in a row. */
import { partsOf, prefab } from '#engine';
import { Dialog, List, Page, Well } from '#game/common/widgets';
import { HeadCell } from './heads/SettingHeadItem';
import { SettingHeadView } from './SettingHeadView';

export default prefab(() => {
  const view = partsOf(SettingHeadView);
  return (
    <Page name="SettingHeadView">
      <Dialog title="SETTING_MY_HEAD" w={640} h={920} close={[SettingHeadView, 'onClickClose']}>
        <Well x={32} y={70} w={576} h={800}>
          <List
            name="heads"
            list={view.list}
            item={<HeadCell />}
            grid
            x={4}
            y={6}
            w={568}
            h={790}
            radius={20}
            left={12}
            top={14}
            bottom={14}
            spacingX={13}
            spacingY={10}
          />
        </Well>
      </Dialog>
      <SettingHeadView parts={view} />
    </Page>
  );
});
