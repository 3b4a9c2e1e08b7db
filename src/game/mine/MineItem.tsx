/** One place of the map. It also notices while the map is hidden that its cave has been looted. */
import { Button, Component, easing, type Label, type Node, partsOf, type Sprite, tween } from '#engine';
import { EventCenter } from '#game/base/EventCenter';
import { EventConst } from '#game/base/EventConst';
import { RoundHead } from '#game/common/menu/RoundHead';
import { showPortrait } from '#game/common/utils/portrait';
import { At, color, HStack, Icon, LevelTag, Picture, type Placed, Plate, Title } from '#game/common/widgets';
import { Data } from '#game/data/Data';
import { Global } from '#game/data/Global';
import type { Mine } from '#game/data/records';
import { i18nUtil } from '#game/i18n/i18nUtil';
import { playClickSound } from '#game/module/clickSound';
import { MineStatus } from '#game/rules/cave';
import { MAP_SIZE, PLACES } from './layouts';
import { Bobbing, caveTypeOf, RunningDots, Treasure, treasureName, treasurePath } from './looks';

/** One for each quality. */
const TREASURE_HEIGHTS = [94, 114, 134];
const CLICK_SECONDS = 0.5;

/** What a place needs of the screen with the map. */
export interface MapScreen {
  readonly scrollY: number;
  visit(mine: Mine): void;
}

export class MineItem extends Component {
  /** The number of the place, from 1. */
  pos = 1;
  screen!: MapScreen;
  cave!: Node;
  treasure!: Sprite;
  signs!: Node;
  canExploitNode!: Node;
  exploitingNode!: Node;
  headNode!: Node;
  headSpr!: Sprite;
  lvLab!: Label;

  #itemIsShow = false;
  #name = '';
  #canClick = true;

  /** The cave at this place; undefined if there is none. */
  private get mine(): Mine | undefined {
    const mine = Data.MineData.mines.at(this.pos - 1);
    return mine?.type && mine.status !== MineStatus.Finished ? mine : undefined;
  }

  override onLoad() {
    EventCenter.onEvent(EventConst.UPDATE_MINE_ITEM, this.updateItem, this);
    EventCenter.onEvent(EventConst.ACT_MINE_ITEM, this.actWinClear, this);
    this.updateItem();
  }

  override onDestroy() {
    EventCenter.offEvent(EventConst.UPDATE_MINE_ITEM, this.updateItem, this);
    EventCenter.offEvent(EventConst.ACT_MINE_ITEM, this.actWinClear, this);
  }

  onClickMineItem() {
    const { mine } = this;
    const canClick = this.#canClick;
    this.#canClick = false;
    tween(this.node)
      .delay(CLICK_SECONDS)
      .call(() => (this.#canClick = true))
      .start();
    if (!canClick || !mine) return;
    playClickSound();
    this.screen.visit(mine);
  }

  private updateItem(keepsVanished?: boolean) {
    const { mine, pos } = this;
    if (!mine && keepsVanished && this.#itemIsShow) {
      Global.mineActData = { pos, name: this.#name, scrollY: this.screen.scrollY };
    }
    this.#itemIsShow = this.signs.active = mine !== undefined;
    this.cave.active = mine !== undefined || Global.mineActData.pos === pos;
    if (!this.cave.active) return;
    this.#name = mine ? treasureName(caveTypeOf(mine)) : Global.mineActData.name;
    this.treasure.path = treasurePath(this.#name);
    if (mine) this.showSign(mine);
  }

  private showSign(mine: Mine) {
    const { status, headImg = 0, teamGrade = 0 } = mine;
    this.signs.y = TREASURE_HEIGHTS[caveTypeOf(mine).caveQuality - 1] ?? TREASURE_HEIGHTS[0];
    this.canExploitNode.active = status === MineStatus.Minable;
    this.exploitingNode.active = status === MineStatus.Mining;
    this.headNode.active = status === MineStatus.Occupied;
    if (!this.headNode.active) return;
    showPortrait(this.headSpr, headImg);
    i18nUtil.t(this.lvLab, 'COMMON_LV', { 1: teamGrade });
  }

  private actWinClear() {
    if (Global.mineActData.pos !== this.pos) return;
    Global.mineActData.pos = null;
    tween(this.cave)
      .to(0.3, { scale: 0, opacity: 0 }, easing.backIn)
      .set({ scale: 1, opacity: 255 })
      .call(() => this.updateItem())
      .start();
  }
}

const Flag = ({ paint, children, ...at }: Omit<Placed, 'children'> & { paint: string; children: Node }) => (
  <Plate {...at} h={44} padding={14} look={{ paint, radius: 20, cutY: 6, rim: 3 }}>
    {children}
  </Plate>
);

function MinePlace({ pos, screen, ...at }: Placed & Pick<MineItem, 'pos' | 'screen'>) {
  const item = partsOf(MineItem);
  return (
    <At {...at}>
      <At name={`cave${pos}`} ref={item.cave} width={210} height={190} anchorY={0.1}>
        <Button click={[MineItem, 'onClickMineItem']} />
        <Treasure sprite={item.treasure} />
        <At ref={item.signs}>
          <At name="minable" ref={item.canExploitNode}>
            <Picture path="images/mine/arrow" x={-36} y={-54} w={72} h={68}>
              <Bobbing />
            </Picture>
            <Flag y={-72} paint={color.green}>
              <Title text="MINING_TIPS34" y={-3} size={25} edge={0.16} />
            </Flag>
          </At>
          <Flag name="mining" ref={item.exploitingNode} y={-36} paint={color.blue}>
            <HStack y={-3} gap={3}>
              <Icon icon="pickaxe" size={42} />
              <Title text="MINING_TIPS33" size={25} edge={0.16} />
              <At width={26}>
                <Title x={-13} size={25} edge={0.16} anchor="start">
                  <RunningDots />
                </Title>
              </At>
            </HStack>
          </Flag>
          <At name="occupier" ref={item.headNode}>
            <Bobbing seconds={1} />
            <RoundHead sprite={item.headSpr} y={-46} size={92} paint="#f9a59b" />
            <LevelTag label={item.lvLab} y={-10} size={23} anchor="middle" />
          </At>
        </At>
      </At>
      <MineItem parts={item} pos={pos} screen={screen} />
    </At>
  );
}

/** A burrow with all its places. For an unknown layout, the first one is drawn. */
export function MineMap({ map, screen }: { map: number; screen: MapScreen }) {
  const layout = map in PLACES ? map : 1;
  return (
    <At name="map">
      <Picture path={`images/mine/map-${layout}`} {...MAP_SIZE} />
      {PLACES[layout].map(([x, y], index) => (
        <MinePlace x={x} y={y} pos={index + 1} screen={screen} />
      ))}
    </At>
  );
}
