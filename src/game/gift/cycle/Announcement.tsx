/** Announces the weekly events before they open, with a poster for each of their pages. */
import {
  Button,
  Component,
  type Label,
  Layout,
  Mask,
  type Node,
  partsOf,
  type Ref,
  ref,
  type ScrollView,
} from '#engine';
import { EVENT_SHEET, EventPaper, EventTop } from '#game/common/events';
import { HostFigure, HostFigurePart } from '#game/common/HostFigure';
import {
  At,
  Box,
  Flat,
  FOOT_TOP,
  Icon,
  light,
  Page,
  Rays,
  Ribbon,
  Scroll,
  TimeLeft,
  Title,
} from '#game/common/widgets';
import { Data } from '#game/data/Data';
import { CyclePageType } from '#game/data/tables';
import { i18n } from '#game/i18n/i18n';
import { playClickSound } from '#game/module/clickSound';
import { Toast } from '#game/module/Toast';
import { PAGES } from './pages';

const [W, H, TOP] = [EVENT_SHEET.inner, 194, 346];
const BILLS = [
  { page: CyclePageType.HeroRecruit, mark: 'portal', paint: '#7d6be0' },
  { page: CyclePageType.RecruitShop, mark: 'present', paint: '#e0674f' },
  { page: CyclePageType.CrystalCollect, mark: 'crystal', paint: '#4aa8dc' },
  { page: CyclePageType.CrystalShop, mark: 'present', paint: '#e0674f' },
  { page: CyclePageType.Business, mark: 'purse', paint: '#4e9a55' },
  { page: CyclePageType.Artifact, mark: 'wishingWell', paint: '#a865d8' },
  { page: CyclePageType.RecruitBusiness, mark: 'purse', paint: '#4e9a55' },
  { page: CyclePageType.HeroChange, mark: 'exchange', paint: '#d88a3c' },
];

export class Announcement extends Component {
  time!: Label;
  scroll!: ScrollView;
  /** The posters, in the order of `BILLS`. */
  bills: Node[] = [];
  hosts: HostFigure[] = [];

  show(pages: number[]) {
    for (const [i, { page }] of BILLS.entries()) {
      Object.assign(this.bills[i], { active: pages.includes(page), zIndex: pages.indexOf(page) });
      if (pages.includes(page)) this.hosts[i].show(PAGES[page]?.host);
    }
    this.scroll.scrollToOffset({ x: 0, y: 0 });
  }

  onClickHeraIdItem() {
    playClickSound();
    const { valid } = Data.WeeklyActivityData;
    Toast.show(i18n.t('HERO_BUFF_369', { 1: Math.floor(valid / 3600), 2: Math.floor((valid % 3600) / 60) }));
  }
}

export function AnnouncementPage({ announcement }: { announcement: Ref<Announcement> }) {
  const own = partsOf(Announcement);
  const hosts = BILLS.map(() => ref(HostFigure));
  const bills = BILLS.map(({ page, mark, paint }, i) => (
    <Box name={`item_${page}`} x={16} w={W} h={H} active={false}>
      <Button click={[Announcement, 'onClickHeraIdItem']} pressedScale={0.98} />
      <Box w={W} h={H}>
        <Mask radius={28} />
        <Flat w={W} h={H} paint={paint} radius={0} />
        <Rays x={540} y={90} r={700} paint={light(paint, 0.18)} count={18} />
        <At x={548} y={240} scaleX={-1}>
          <HostFigurePart host={hosts[i]} room={226} />
        </At>
      </Box>
      <Flat w={W} h={H} radius={28} line={6} />
      <Icon icon={mark} x={96} y={H / 2} size={116} />
      <Title text={PAGES[page]?.title} x={176} y={H / 2} size={46} anchor="start" max={252} />
    </Box>
  ));
  return (
    <Page name="heraidNode" active={false}>
      <Announcement ref={announcement} parts={own} bills={bills} hosts={hosts} />
      <EventTop>
        <Ribbon text="HERO_BUFF_372" art="images/lettered/HERO_BUFF_372" x={150} y={152} w={450} paint="violet" />
        <TimeLeft name="timeLeft" label={own.time} x={375} y={250} anchor="middle" rich />
        <EventPaper y={TOP - 16} />
      </EventTop>
      <Scroll
        scroll={own.scroll}
        x={20}
        y={TOP}
        w={W + 32}
        h={FOOT_TOP - TOP}
        stretch={{ top: TOP, bottom: 1334 - FOOT_TOP }}
        fitsEdges
      >
        <Layout type="column" gapY={10} paddingTop={14} paddingBottom={44} />
        {bills}
      </Scroll>
    </Page>
  );
}
