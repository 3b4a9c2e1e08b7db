/** The post office, over a sheet with the letters or the notices. */
import { Layout, partsOf, prefab } from '#engine';
import { DESK_TOP, Desk } from '#game/common/Desk';
import {
  AboveHomeBar,
  At,
  Bottom,
  CandyButton,
  color,
  Figure,
  Flat,
  List,
  Page,
  Scroll,
  SlideIn,
  Text,
} from '#game/common/widgets';
import { BaseContent } from '#game/module/BaseContent';
import { MailRow } from './MailItem';
import { MailView } from './MailView';
import { NoticeRow } from './NoticeItem';

const TOP = DESK_TOP + 20;
const FOOT = 1130;

const windowDownTo = (foot: number) => ({
  y: TOP,
  w: 750,
  h: foot - TOP,
  stretch: { top: TOP, bottom: 1334 - foot },
  fitsEdges: true,
});

export const bundles = ['scenery-post', 'icons-occasions'];

export default prefab(() => {
  const view = partsOf(MailView);
  const notice = <NoticeRow x={24} />;
  return (
    <Page name="MailView">
      <MailView parts={view} />
      <SlideIn />
      <Desk
        desk={view.desk}
        place="post"
        lift={DESK_TOP}
        back={[MailView, 'onClickClose']}
        tabs={[
          { name: 'mailTab', text: 'COMMON_MAIL', w: 200, click: [MailView, 'onClickBtnToggle', '1'] },
          { name: 'noticeTab', text: 'HERO_BUFF_383', w: 200, click: [MailView, 'onClickBtnToggle', '2'] },
        ]}
      />
      <At name="empty" ref={view.emptyNote} active={false}>
        <Figure who="waddles" x={375} y={876} scale={1.05} shadow={80} flip />
        <Text text="MAIL_TISHI" x={375} y={950} size={32} anchor="middle" max={660} strong />
      </At>
      <Page name="mails" ref={view.mailArea} active={false}>
        <List {...windowDownTo(FOOT)} list={view.mailList} item={<MailRow />} top={8} bottom={12} spacing={8} />
        <Bottom>
          <AboveHomeBar />
          <Flat x={24} y={FOOT - 2} w={702} h={4} paint={color.paperEdge} />
          <CandyButton
            name="deleteAll"
            x={40}
            y={1154}
            size={[256, 100]}
            paint="blue"
            candy={view.deleteAll}
            text="MAIL_DELETE_ALL"
            click={[MailView, 'onClickDeleteAll']}
          />
          <CandyButton
            name="claimAll"
            x={320}
            y={1146}
            size={[390, 116]}
            mark="gift"
            candy={view.claimAll}
            text="MAIL_GET_ALL"
            click={[MailView, 'onClickGetAll']}
            main
          />
        </Bottom>
      </Page>
      <Page name="notices" ref={view.noticeArea} active={false}>
        <At active={false}>{notice}</At>
        <Scroll scroll={view.noticeWindow} {...windowDownTo(1334)}>
          <Layout type="column" gapY={12} paddingTop={8} paddingBottom={24} />
          <BaseContent ref={view.noticeList} item={notice} />
        </Scroll>
      </Page>
    </Page>
  );
});
