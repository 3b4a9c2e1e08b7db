/** The hill with the four golems of the day, to be beaten one after the other. Both festivals use this screen. */
import { easing, type Label, type Node, type Skeleton, tween } from '#engine';
import { checkWindowOpen, festivalRows } from '#game/common/festival/record';
import type { Scenery } from '#game/common/scenery/Scenery';
import { color } from '#game/common/widgets';
import { BATTLE_TYPE } from '#game/data/Const';
import { Data } from '#game/data/Data';
import { formatTime } from '#game/i18n/timeFormat';
import { ClosableView } from '#game/module/ClosableView';
import { playClickSound } from '#game/module/clickSound';
import { LayerType } from '#game/module/LayerType';
import { UIView } from '#game/module/UIView';
import { ViewType } from '#game/module/ViewType';
import { golemSkin } from '#game/rules/golemSkin';
import type { StageTip } from './StageTip';

const IN_SHADE = '#6E6E6E';
const ASLEEP = '#7776a4';
const SWORD_ABOVE = 220;

const stages = () => festivalRows(Data.snowBarriersConfig);
const current = () => Data.DEggData.id ?? 1;
const isBeaten = (stage: number) => Boolean(Data.DEggData.full) || current() > stage;

export class DEggMapView extends ClosableView {
  hill!: Scenery;
  /** The ledges, golems and flags, one of each for every stage. */
  ledges: Node[] = [];
  bossSpineArr: Skeleton[] = [];
  flags: Node[] = [];
  /** The shades over the golems' places, and over the two stones before each. */
  plates: Node[] = [];
  stones: Node[] = [];
  summit!: Node;
  swordSpine!: Node;
  currentTip!: StageTip;
  pressedTip!: StageTip;
  battleBtn!: Node;
  timeLab!: Label;

  onOpen() {
    this.hill.place = Data.DEggData.theme === 'island' ? 'hill@sunset' : 'hill';
    this.initUI();
    this.showReset();
    this.unschedule(this.showReset);
    this.schedule(this.showReset, 1);
  }

  registerEvent() {
    this.follow(['snow'], this.initUI);
  }

  initUI() {
    for (const [index, golem] of this.bossSpineArr.entries()) {
      const stage = index + 1;
      golem.skin = golemSkin(stages().at(index)?.largeSnowman[0] ?? 0, Data.DEggData.theme);
      golem.play(stage === current() && !isBeaten(stage) ? 'idle' : 'idle_slow', { loop: true });
      golem.node.grey = isBeaten(stage);
      golem.node.angle = isBeaten(stage) ? 14 : 0;
      golem.node.color = current() >= stage ? color.white : ASLEEP;
      this.flags[index].active = isBeaten(stage);
      this.plates[index].active = current() < stage;
    }
    for (const [index, stone] of this.stones.entries()) stone.active = 2 * current() <= index;
    this.summit.color = current() >= this.ledges.length ? color.red : IN_SHADE;
    this.battleBtn.active = !Data.DEggData.full;
    this.swordSpine.active = false;
    this.currentTip.node.active = false;
    this.unschedule(this.pointAtCurrent);
    if (!Data.DEggData.full) this.scheduleOnce(this.pointAtCurrent, 1 - 0.1 * current());
  }

  onClickBarrierStart(_press: undefined, which: string) {
    const stage = Number(which);
    if (stage !== current() || Data.DEggData.full) this.showTip(this.pressedTip, stage);
  }

  onClickBarrierEnd() {
    this.pressedTip.node.active = false;
  }

  onClickBattle() {
    playClickSound();
    if (!checkWindowOpen('battleCountDown')) return;
    const fight = { battleType: BATTLE_TYPE.DEGG, config: stages()[current() - 1] };
    UIView._ins.showView(ViewType.FightView, LayerType.uiLayer, fight);
  }

  private pointAtCurrent() {
    const { x, y } = this.ledges[current() - 1];
    Object.assign(this.swordSpine, { x, y: y + SWORD_ABOVE, active: true, scale: 0 });
    tween(this.swordSpine).to(0.25, { scale: 1 }, easing.backOut).start();
    this.showTip(this.currentTip, current());
  }

  private showTip(tip: StageTip, stage: number) {
    const row = stages().at(stage - 1);
    if (row) tip.show(row, this.ledges[stage - 1], { got: isBeaten(stage) });
  }

  private showReset() {
    this.timeLab.string = formatTime((Data.DEggData.valid ?? 0) * 1000, true);
  }
}
