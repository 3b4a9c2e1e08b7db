/** A line for each kind of personal data, also for those that the game doesn't have. */
import { partsOf, prefab } from '#engine';
import { At, BalancedText, color, Dialog, Flat, Page, Text, Well, type Words } from '#game/common/widgets';
import { SettingUserInfoView } from './SettingUserInfoView';

const STEP = 62;

export default prefab(() => {
  const view = partsOf(SettingUserInfoView);
  const lines: [caption: string, value: Words][] = [
    ['USERINFO_NICKNAME', { label: view.nameLabel }],
    ['USERINFO_ID', { label: view.idLabel }],
    ['USERINFO_PHONE', { text: 'USERINFO_NO_PHONE' }],
    ['USERINFO_NAME', {}],
    ['USERINFO_IDENTITY', {}],
    ['USERINFO_GAME', { text: 'GAME_TITLE' }],
    ['USERINFO_VERSION', { label: view.versionLabel }],
    ['USERINFO_CHANNEL', { text: 'USERINFO_ANDROID' }],
    ['USERINFO_IP', { label: view.ipLabel }],
  ];
  const h = lines.length * STEP + 16;
  return (
    <Page name="SettingUserInfoView">
      <Dialog title="USERINFO_TITLE" w={650} h={h + 200} close={[SettingUserInfoView, 'onClickClose']}>
        <Well name="lines" x={32} y={70} w={586} h={h}>
          {lines.map(([caption, value], index) => (
            <At y={8 + index * STEP}>
              {index > 0 && <Flat x={20} y={-1} w={546} h={2} paint={color.paperEdge} radius={0} />}
              <Text text={caption} x={24} y={STEP / 2} max={160} paint={color.muted} strong />
              <Text {...value} x={194} y={STEP / 2} max={372} />
            </At>
          ))}
        </Well>
        <BalancedText text="USERINFO_HINT" x={325} y={h + 122} w={560} h={76} size={24} paint={color.muted} />
      </Dialog>
      <SettingUserInfoView parts={view} />
    </Page>
  );
});
