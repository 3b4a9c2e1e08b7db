/** The official account's picture, the steps, and the present. */
import { partsOf, prefab } from '#engine';
import { GoodsCell } from '#game/common/cells';
import { BalancedText, CandyButton, Cells, Dialog, Heading, Icon, Page, Paragraph, Well } from '#game/common/widgets';
import { setting } from '#game/data/settings';
import { i18n } from '#game/i18n/i18n';
import { SettingMoreView } from './SettingMoreView';

export const bundles = ['setting-presents'];

export default prefab(() => {
  const view = partsOf(SettingMoreView);
  const account = { 1: () => setting('OFFICIAL_ACCOUNT', i18n.t('GAME_TITLE')) };
  return (
    <Page name="SettingMoreView">
      <Dialog title="HERO_BUFF_145" h={950} close={[SettingMoreView, 'onClickClose']}>
        <BalancedText text="HERO_BUFF_146" values={account} x={310} y={100} w={540} h={70} size={29} strong />
        <Icon path={setting('OFFICIAL_ACCOUNT_CODE', 'images/setting/officialAccount')} x={310} y={256} size={230} />
        <Heading text="HERO_BUFF_147" x={310} y={412} w={540} />
        <Paragraph text="HERO_BUFF_148" values={account} x={50} y={464} w={520} h={72} size={25} />
        <Paragraph text="HERO_BUFF_149" x={50} y={540} w={520} h={72} size={25} />
        <Well x={40} y={612} w={540} h={164}>
          <Cells cells={view.rewardList} item={<GoodsCell />} x={270} y={82} gap={28} max={500} />
        </Well>
        <CandyButton
          name="confirm"
          x={160}
          y={802}
          size={[300, 100]}
          text="COMMON_CONFIRM"
          click={[SettingMoreView, 'onClickClose']}
        />
      </Dialog>
      <SettingMoreView parts={view} />
    </Page>
  );
});
