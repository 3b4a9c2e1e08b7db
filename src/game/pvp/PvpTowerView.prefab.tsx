/** A tower in the clouds, above a bar with the number of challenges left. */
import { partsOf, prefab } from '#engine';
import {
  AboveHomeBar,
  At,
  BelowNotch,
  Bottom,
  CandyButton,
  color,
  Deck,
  Flat,
  Icon,
  List,
  Note,
  Page,
  PageHead,
  Picture,
  Plate,
  Text,
  Title,
  Top,
} from '#game/common/widgets';
import { FloorCell } from './ladder/PvpTowerItme';
import { Curtain, Sky } from './ladder/Sky';
import { PvpTowerView } from './PvpTowerView';

const LIST_TOP = 192;

export default prefab(() => {
  const view = partsOf(PvpTowerView);
  return (
    <Page name="PvpTowerView">
      <PvpTowerView parts={view} />
      <Sky />
      <List
        name="floors"
        list={view.BaseList}
        item={<FloorCell />}
        y={LIST_TOP}
        w={750}
        h={1334 - LIST_TOP}
        spacing={0}
        stretch={{ top: LIST_TOP, bottom: 0 }}
        fitsEdges
      />
      <At ref={view.roof} active={false}>
        <Picture path="images/pvp/roof" x={-375} y={-132} w={750} h={140} />
      </At>
      <At ref={view.ListBottom} active={false}>
        <Flat x={-375} y={60} w={750} h={900} radius={0} paint={color.white} />
        <Picture path="images/pvp/cloudEdge" x={-375} y={-22} w={750} h={100} />
      </At>
      <Note name="highest" ref={view.NullTip} text="KF_JDC_57" x={375} y={520} size={28} />
      <Curtain curtain={view.curtain} />
      <Top>
        <BelowNotch />
        <PageHead label={view.TitleLab} back={[PvpTowerView, 'onClickClose']} />
        <Plate x={120} y={156} h={44} padding={24} anchor="start">
          <Text name="zones" label={view.ZoneLab} size={25} anchor="middle" paint={color.paper} strong />
        </Plate>
      </Top>
      <Bottom ref={view.BottomNode}>
        <AboveHomeBar />
        <Deck y={1186} />
        <Icon icon="battle" x={76} y={1258} size={76} />
        <Title name="challenges" label={view.MatchesLab} x={124} y={1258} size={34} anchor="start" max={270} />
        <CandyButton
          name="refresh"
          candy={view.RefreshBtn}
          label={view.RefreshLab}
          x={412}
          y={1208}
          size={[300, 100]}
          paint="blue"
          mark="refresh"
          click={[PvpTowerView, 'onClickBtnRefresh']}
        />
      </Bottom>
    </Page>
  );
});
