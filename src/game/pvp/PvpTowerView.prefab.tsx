/** A tower in the clouds, over a deck with the challenges that are left. */
import { Label, Node, prefab, ref, refs } from '#engine';
import {
  AboveHomeBar,
  At,
  BelowNotch,
  Bottom,
  Candy,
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
import { BaseList } from '#game/module/BaseList';
import { Air, CloudCurtain, Curtain } from './ladder/Air';
import { type Floor, FloorCell } from './ladder/PvpTowerItme';
import { PvpTowerView } from './PvpTowerView';

const LIST_TOP = 192;

export default prefab(() => {
  const [TitleLab, ZoneLab, RefreshLab, MatchesLab] = refs(Label, 4);
  const [roof, ListBottom, BottomNode, NullTip] = refs(Node, 4);
  const [list, RefreshBtn, curtain] = [ref(BaseList<Floor>), ref(Candy), ref(CloudCurtain)];
  return (
    <Page name="PvpTowerView">
      <PvpTowerView
        BaseList={list}
        {...{ roof, ListBottom, TitleLab, ZoneLab, BottomNode, RefreshBtn, RefreshLab, MatchesLab, NullTip, curtain }}
      />
      <Air />
      <List
        name="floors"
        list={list}
        item={<FloorCell />}
        {...{ y: LIST_TOP, w: 750, h: 1334 - LIST_TOP, spacing: 0 }}
        stretch={{ top: LIST_TOP, bottom: 0 }}
        fitsEdges
      />
      <At ref={roof} active={false}>
        <Picture path="images/pvp/roof" x={-375} y={-96} w={750} h={104} />
      </At>
      <At ref={ListBottom} active={false}>
        <Flat x={-375} y={60} w={750} h={900} radius={0} paint={color.white} />
        <Picture path="images/pvp/cloudEdge" x={-375} y={-22} w={750} h={100} />
      </At>
      <Note name="highest" ref={NullTip} text="KF_JDC_57" x={375} y={520} size={28} />
      <Curtain curtain={curtain} />
      <Top>
        <BelowNotch />
        <PageHead label={TitleLab} back={[PvpTowerView, 'onClickClose']} />
        <Plate x={120} y={156} h={44} padding={24} anchor="start">
          <Text name="zones" label={ZoneLab} size={25} anchor="middle" paint={color.paper} strong />
        </Plate>
      </Top>
      <Bottom ref={BottomNode}>
        <AboveHomeBar />
        <Deck y={1186} />
        <Icon icon="battle" x={76} y={1258} size={76} />
        <Title name="challenges" label={MatchesLab} x={124} y={1258} size={34} anchor="start" max={270} />
        <CandyButton
          name="refresh"
          candy={RefreshBtn}
          label={RefreshLab}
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
