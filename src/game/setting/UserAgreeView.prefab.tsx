/** What the game collects, the links to the texts, and the two answers. The panel grows for a store's own lines. */
import { partsOf, prefab, Widget } from '#engine';
import { Box, CandyButton, Dialog, Page, Paragraph, Well } from '#game/common/widgets';
import { Link } from './parts/Link';
import { UserAgreeView } from './UserAgreeView';

const WIDTH = 650;
const LINK = { size: 27, anchor: 'start' } as const;

export default prefab(() => {
  const view = partsOf(UserAgreeView);
  const stretched = [
    <Well w={586} h={386}>
      <Widget left={32} top={70} bottom={160} />
    </Well>,
    <Box w={WIDTH} h={142}>
      <Widget left={0} bottom={0} />
      <CandyButton
        name="refuse"
        x={40}
        y={6}
        size={[250, 92]}
        paint="blue"
        text="AGREE_NO"
        click={[UserAgreeView, 'onClickNoAgree']}
      />
      <CandyButton name="agree" x={312} size={[298, 104]} text="AGREE_YES" click={[UserAgreeView, 'onClickAgree']} />
    </Box>,
  ];
  return (
    <Page name="UserAgreeView">
      <Dialog ref={view.panel} title="AGREE_TITLE" w={WIDTH} h={616} stretched={stretched}>
        <Paragraph text="AGREE_WHY" x={60} y={110} w={530} h={278} size={25} />
        <Link
          {...LINK}
          name="agreement"
          x={52}
          y={404}
          max={250}
          text="AGREE_USER"
          click={[UserAgreeView, 'onUserClick']}
        />
        <Link
          {...LINK}
          name="privacy"
          x={328}
          y={404}
          max={250}
          text="AGREE_PRIVACY"
          click={[UserAgreeView, 'onPrivacyClick']}
        />
        <Box name="xiaomiLabel" ref={view.xiaomiLabel} y={446} w={WIDTH} h={160}>
          <Paragraph text="AGREE_XIAOMI" x={60} y={28} w={530} h={76} size={25} />
          <Link
            {...LINK}
            name="xiaomi"
            x={52}
            y={118}
            max={520}
            text="AGREE_XIAOMI_LINK"
            click={[UserAgreeView, 'onXiaomiClick']}
          />
        </Box>
      </Dialog>
      <UserAgreeView parts={view} />
    </Page>
  );
});
