/** One material: a tap picks it, a tap on its minus takes it back. With dust, both repeat while they are held down. */
import { Component, callHandler, type Handler, type Label, type Node, partsOf, refs, type TouchEvent } from '#engine';
import { EventCenter } from '#game/base/EventCenter';
import { EventConst } from '#game/base/EventConst';
import { CommonRewardItem, Goods } from '#game/common/cells';
import { At, Box, color, Flat, Icon, RoundButton, Title } from '#game/common/widgets';
import { getGoodsNum } from '#game/data/lookups/goods';
import { formatNum } from '#game/i18n/numberFormat';
import { BaseItem } from '#game/module/BaseItem';
import { playClickSound } from '#game/module/clickSound';
import type { Material } from './Feeding';

const SIZE = 122;
const HOLD = { after: 1, every: 0.2, singleSteps: 10, largeStep: 10 };

class MaterialPress extends Component {
  direction: 1 | -1 = 1;
  repeats = false;
  stepped?: Handler<number>;

  #steps = 0;
  #hasMoved = false;

  onEnable() {
    this.listen('on');
  }

  onDisable() {
    this.listen('off');
    this.rest();
  }

  private listen(how: 'on' | 'off') {
    this.node[how]('touchstart', this.onPress, this);
    this.node[how]('touchmove', this.onMove, this);
    this.node[how]('touchend', this.onRelease, this);
    this.node[how]('touchcancel', this.rest, this);
  }

  private onPress() {
    this.rest();
    this.#hasMoved = false;
    if (this.repeats) this.scheduleOnce(this.beginToRepeat, HOLD.after);
  }

  /** When a held finger first moves, the repeats start anew if it is still on the button, and end if not. */
  private onMove({ location }: TouchEvent) {
    if (this.#steps === 0 || this.#hasMoved) return;
    this.#hasMoved = true;
    this.rest();
    if (this.node.containsWorldPoint(location)) this.beginToRepeat();
  }

  private onRelease() {
    playClickSound();
    this.rest();
    callHandler(this.stepped, this.node, this.direction);
  }

  private beginToRepeat() {
    this.schedule(this.step, HOLD.every);
    this.step();
  }

  private step() {
    callHandler(this.stepped, this.node, this.direction * (++this.#steps > HOLD.singleSteps ? HOLD.largeStep : 1));
  }

  private rest() {
    this.unschedule(this.beginToRepeat);
    this.unschedule(this.step);
    this.#steps = 0;
  }
}

class HeroArtifactEnhanceItem extends BaseItem<Material> {
  icon!: CommonRewardItem;
  countLab!: Label;
  tick!: Node;
  SubBtn!: Node;
  presses: MaterialPress[] = [];

  onData() {
    const { icon, num, _isCheck = false } = this.data;
    const isDust = icon !== CommonRewardItem.ArtifactHead;
    this.node.name = isDust ? icon : `artifact${num}`;
    this.icon.data = { icon, num };
    this.icon.setCntNodeVisible(false);
    this.countLab.string = isDust ? `${num}/${formatNum(getGoodsNum(icon))}` : '';
    this.tick.active = _isCheck;
    this.SubBtn.active = isDust ? num > 0 : _isCheck;
    for (const press of this.presses) press.repeats = isDust;
  }

  onStep(cnt: number) {
    const { icon, num } = this.data;
    EventCenter.dispatchEvent(EventConst.UPDATE_ARTIFACT_UPGRADE_LIST, { icon, num, cnt });
  }
}

export function MaterialCell() {
  const parts = partsOf(HeroArtifactEnhanceItem);
  const presses = refs(MaterialPress, 2);
  const stepped = [HeroArtifactEnhanceItem, 'onStep'] as const;
  return (
    <Box w={SIZE} h={SIZE}>
      <HeroArtifactEnhanceItem parts={parts} presses={presses} />
      <Box name="more" w={SIZE} h={SIZE}>
        <MaterialPress ref={presses[0]} stepped={stepped} />
        <Goods item={parts.icon} size={SIZE} preview={false} />
        <Title name="picked" label={parts.countLab} x={SIZE / 2} y={SIZE - 20} size={23} max={SIZE - 18} edge={0.26} />
        <At ref={parts.tick}>
          <Flat x={4} y={4} w={SIZE - 8} h={SIZE - 8} radius={20} paint={color.night} alpha={0.4} />
          <Icon icon="check" x={SIZE / 2} y={SIZE / 2} size={70} />
        </At>
      </Box>
      <Box name="less" ref={parts.SubBtn} x={SIZE - 46} y={-18} w={62} h={62}>
        <MaterialPress ref={presses[1]} stepped={stepped} direction={-1} />
        <RoundButton mark="minus" paint="red" x={10} y={6} size={46} />
      </Box>
    </Box>
  );
}
