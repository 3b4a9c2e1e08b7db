/** The floors in the sky, between the chosen tower's name and energy above and the buttons of the four towers below. */
import { Button, Component, Fill, Node, partsOf, prefab, refs, tween, Widget } from '#engine';
import {
  At,
  BelowMenu,
  BelowNotch,
  Blocker,
  Bottom,
  Choice,
  classPath,
  color,
  Deck,
  Drift,
  Entry,
  Flat,
  Icon,
  List,
  Page,
  PageHead,
  Picture,
  Slab,
  Tappable,
  Text,
  Top,
} from '#game/common/widgets';
import { EnergyMeterPart } from './EnergyMeter';
import { FloorRow } from './TowerItem';
import { TowerView } from './TowerView';
import { FAVOURED_CLASSES, TOWERS } from './towers';

const VIEW = { top: 214, bottom: 1162 };
const CLOUDS = [
  [40, 330],
  [700, 520],
  [20, 760],
  [724, 900],
];
const MISTS = [330, 560, 790, 1020];
const TAB_WIDTH = 750 / TOWERS.length;

class Bob extends Component {
  override onLoad() {
    const { y } = this.node;
    tween(this.node)
      .to(0.3, { y: y + 6 })
      .to(0.6, { y: y - 3 })
      .to(0.3, { y })
      .repeatForever()
      .start();
  }
}

export const bundles = ['icons-cells', 'icons-goods', 'icons-stock'];

export default prefab(() => {
  const [btnsArr, choices, turrets, locks] = [refs(Button, 4), refs(Choice, 4), refs(Node, 4), refs(Node, 4)];
  const view = partsOf(TowerView);
  const [classNodes, mists] = [refs(Node, FAVOURED_CLASSES.length), refs(Node, MISTS.length)];

  const tab = (name: string, index: number) => {
    const face = (scale: number, paint: string, turret?: (typeof turrets)[number]) => (
      <>
        <At ref={turret} x={TAB_WIDTH / 2} y={112} scale={scale}>
          <Picture path={`images/tower/turret-${index + 1}`} x={-48} y={-126} w={96} h={130} />
        </At>
        <Text text={name} x={TAB_WIDTH / 2} y={142} size={23} max={168} anchor="middle" paint={paint} strong />
      </>
    );
    const off = <At>{face(0.78, '#f6ecff', turrets[index])}</At>;
    const on = (
      <At>
        <Slab x={4} y={-13} w={TAB_WIDTH - 8} h={243} radius={32} paint={color.paper} width={6} rim={5} />
        {face(0.9, color.ink)}
      </At>
    );
    return (
      <Tappable
        name={`tower${index + 1}`}
        button={btnsArr[index]}
        x={index * TAB_WIDTH}
        y={VIEW.bottom}
        w={TAB_WIDTH}
        h={172}
        click={[TowerView, 'onClickBtns', String(index + 1)]}
      >
        {[off, on]}
        <Icon name="lock" ref={locks[index]} icon="lock" x={TAB_WIDTH / 2 + 32} y={90} size={46} />
        <Choice ref={choices[index]} on={on} off={off} />
      </Tappable>
    );
  };

  return (
    <Page name="TowerView">
      <TowerView
        parts={view}
        btnsArr={btnsArr}
        choices={choices}
        turrets={turrets}
        locks={locks}
        classNodes={classNodes}
        mists={mists}
      />
      <Blocker>
        <Fill color="#8dc8f3" />
      </Blocker>
      <Picture path="images/tower/sky" w={750} h={1334}>
        <Widget all={0} />
      </Picture>
      {CLOUDS.map(([x, y], index) => (
        <Picture path="images/tower/cloud" x={x - 64} y={y - 46} w={128} h={72} opacity={217}>
          <Drift seconds={5 + index} reach={20} />
        </Picture>
      ))}
      <List
        name="floors"
        list={view.listView}
        item={<FloorRow />}
        y={VIEW.top}
        w={750}
        h={VIEW.bottom - VIEW.top}
        spacing={0}
        stretch={{ top: VIEW.top, bottom: 1334 - VIEW.bottom }}
      >
        <BelowNotch />
      </List>
      {MISTS.map((y, index) => (
        <At ref={mists[index]} x={375} y={y} scale={2.4}>
          <Picture path="images/tower/cloudBank" x={-365} y={-62} w={730} h={124} />
        </At>
      ))}
      <Top>
        <BelowNotch />
        <Flat y={-100} w={750} h={VIEW.top + 100} paint="#3f6fb5" radius={0} />
        <Flat y={VIEW.top - 8} w={750} h={8} paint="#2f5793" radius={0} />
        <Flat y={VIEW.top - 3} w={750} h={6} paint={color.ink} radius={0} />
        <PageHead
          label={view.titleLab}
          room={400}
          back={[TowerView, 'onClickClose']}
          help={[TowerView, 'onClickHelp']}
        />
        <Entry name="ranking" mark="ranking" text="MATCH_RANK_LIST" x={648} y={42} click={[TowerView, 'onClickRank']}>
          <BelowMenu />
        </Entry>
        <EnergyMeterPart meter={view.energy} more={[TowerView, 'onClickEnergy']} />
        <At ref={view.addNode} active={false}>
          <Text name="days" label={view.descLab} x={28} y={178} size={25} max={400} rich strong />
          <Text text="HERO_BUFF_127" x={572} y={178} size={25} max={130} anchor="end" paint={color.paper} strong />
          {FAVOURED_CLASSES.map((heroType, index) => (
            <Icon ref={classNodes[index]} path={classPath(heroType)} x={600 + index * 52} y={180} size={46} />
          ))}
          <Picture ref={view.arrowNode} path="images/tower/arrow" y={138} w={34} h={31}>
            <Bob />
          </Picture>
        </At>
      </Top>
      <Bottom>
        <Deck y={VIEW.bottom} />
        {TOWERS.map(({ name }, index) => tab(name, index))}
      </Bottom>
    </Page>
  );
});
