/** A row for each page of the privacy centre. */
import { prefab } from '#engine';
import { Dialog, Icon, Page, Row, Tappable, Text } from '#game/common/widgets';
import { CENTRE_PAGES, SettingPrivacyView } from './SettingPrivacyView';

const LINE = { x: 44, y: 74, step: 100 };
const SIZE = { w: 512, h: 88 };

export default prefab(() => (
  <Page name="SettingPrivacyView">
    <Dialog
      title="CENTRE_TITLE"
      w={600}
      h={LINE.y + CENTRE_PAGES.length * LINE.step + 40}
      close={[SettingPrivacyView, 'onClickClose']}
    >
      {CENTRE_PAGES.map(({ text, page }, index) => (
        <Tappable
          {...SIZE}
          name={page}
          x={LINE.x}
          y={LINE.y + index * LINE.step}
          click={[SettingPrivacyView, 'onClickBtn', String(index + 1)]}
        >
          <Row {...SIZE} />
          <Text text={text} x={28} y={41} size={29} max={400} strong />
          <Icon icon="back" x={SIZE.w - 44} y={41} size={40} turn={180} />
        </Tappable>
      ))}
    </Dialog>
    <SettingPrivacyView />
  </Page>
));
