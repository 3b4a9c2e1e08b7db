/**
 * Shown over a fight with the guild's boss: first its name, and during the fight the progress to the next box, the
 * boxes won, and its level of rage.
 */
import { Component, easing, type Label, lerp, type Node, partsOf, type Ref, random, ref, tween } from '#engine';
import type { Fight } from '#game/battle/rules/Fight';
import { PlayerHead, PlayerHeadItem } from '#game/common/cells';
import {
  At,
  Bar,
  BelowNotch,
  color,
  Icon,
  Page,
  Paragraph,
  Picture,
  popOneByOne,
  Ribbon,
  Slab,
  TapAnywhere,
  Tappable,
  Title,
  Top,
} from '#game/common/widgets';
import { SPECIEL_BOSS } from '#game/data/Const';
import type { HeroRow } from '#game/data/tables';
import { BATTLE_LINE } from '#game/fight/FightScreenPart';
import { playClickSound } from '#game/module/clickSound';
import { actTip } from '#game/module/effects/motions';
import type { MaskProgress } from '#game/module/MaskProgress';
import { SoundManager } from '#game/module/SoundManager';
import { SoundType } from '#game/module/SoundType';
import { boxCountText, damageProgress } from './damageTiers';

const BAR_INTERVAL = 0.5;
const FILL_FRAMES = 5;
/** How far above the boss's feet a box appears, before it drops to them. */
const BOX_DROP = 100;
const CHEST_SIZE = 150;

/** What the fight mode tells this display about the boss. */
export interface Hunt {
  bossType: number;
  /** The boxes that an amount of damage earns. */
  boxesFor(damage: number): unknown[];
}

export class BossHud extends Component {
  hunt!: Hunt;
  titleNode!: Node;
  startNode!: Node;
  bossProNode!: MaskProgress;
  bossProLab!: Label;
  bossBoxNode!: Node;
  bossBoxNumLab!: Label;
  bossKBLayerLab!: Label;
  bossKBDescNode!: Node;
  bossCloseKBNode!: Node;
  /** The node in which boxes fly; it has the same origin as the field. */
  flights!: Node;

  #fight?: Fight;
  #bossBoxNum = 0;
  /** What the bar shows: the number of full boxes, plus the share of the next. So a fill can run over several boxes. */
  #fill = { from: 0, to: 0, frame: FILL_FRAMES };

  /** Shows the fight. Without one, the player is still choosing the troop. */
  show(fight: Fight | undefined) {
    this.titleNode.active = !fight;
    this.startNode.active = Boolean(fight);
    if (fight === this.#fight) return;
    this.#fight = fight;
    this.#bossBoxNum = 0;
    this.#fill = { from: 0, to: 0, frame: FILL_FRAMES };
    this.bossBoxNumLab.string = '';
    this.bossProNode.Progress = 0;
    this.updateBossBlood();
    this.unschedule(this.updateBossBlood);
    this.schedule(this.updateBossBlood, BAR_INTERVAL);
  }

  override update() {
    const fight = this.#fight;
    if (!fight) return;
    this.bossKBLayerLab.string = String(fight.bossKBLayer);
    this.countBoxes(fight);
    this.updateDamagePro();
  }

  onClickShowBossKB() {
    playClickSound();
    actTip(this.bossKBDescNode);
    this.bossCloseKBNode.active = true;
  }

  onClickCloseBossKB() {
    playClickSound();
    actTip(this.bossKBDescNode, false);
    this.bossCloseKBNode.active = false;
  }

  private updateBossBlood() {
    const { level, share, text } = damageProgress(this.hunt.bossType, this.#fight?.getTotalDamage() ?? 0);
    const to = level - 1 + share;
    this.bossProLab.string = text;
    if (to > this.#fill.to) this.#fill = { from: this.#fill.to, to, frame: 0 };
  }

  /** Moves the bar on. A box that has just been reached shows as a full bar, not as an empty one. */
  private updateDamagePro() {
    const fill = this.#fill;
    if (fill.frame === FILL_FRAMES) return;
    fill.frame++;
    const shown = fill.frame === FILL_FRAMES ? fill.to : lerp(fill.from, fill.to, fill.frame / FILL_FRAMES);
    this.bossProNode.Progress = shown % 1 || 1;
  }

  private countBoxes(fight: Fight) {
    const { length } = this.hunt.boxesFor(fight.getTotalDamage());
    if (length === this.#bossBoxNum) return;
    this.#bossBoxNum = length;
    this.bossBoxNumLab.string = boxCountText(length);
    const boss = fight.allPersonList.findLast(({ heroId }) => heroId in SPECIEL_BOSS);
    if (boss) this.flyBox(boss.location);
  }

  private flyBox({ x, y }: { x: number; y: number }) {
    const box = this.flights.addChild(
      <Icon name="flyingBox" icon="chestGold" size={CHEST_SIZE} scale={0.6} opacity={0} />,
    );
    const counter = this.flights.toLocal(this.bossBoxNode.toWorld({ x: 0, y: 0 }));
    box.setPosition(x, y + BOX_DROP);
    tween(box)
      .delay(0.1)
      .to(0.1, { opacity: 255 })
      .by(0.3, { y: -BOX_DROP }, easing.sineOut)
      .delay(0.2)
      .to(0.3, { ...counter, scale: 0.06 * random.int(3, 4) }, easing.sineOut)
      .call(() => {
        SoundManager._ins.playEffect(SoundType.collect);
        popOneByOne([this.bossBoxNode]);
        box.destroy();
      })
      .start();
  }
}

export function BossHudPart({ hud, hunt, boss }: { hud: Ref<BossHud>; hunt: Hunt; boss: HeroRow }) {
  const own = partsOf(BossHud);
  const head = ref(PlayerHeadItem);
  const page = (
    <Page name="bossNode">
      <BossHud ref={hud} parts={own} hunt={hunt} />
      <TapAnywhere name="closeCraze" ref={own.bossCloseKBNode} click={[BossHud, 'onClickCloseBossKB']} active={false} />
      <Top>
        <BelowNotch />
        <Ribbon name="title_node" ref={own.titleNode} x={75} y={52} w={600} h={96} paint="red" text={boss.name} />
        <At name="start_node" ref={own.startNode} active={false}>
          <Slab x={24} y={52} w={702} h={100} radius={30} paint={color.plum} cutY={8} rim={4} width={6}>
            <PlayerHead item={head} x={10} y={5} size={86} />
            <Title text={boss.name} x={112} y={27} size={29} anchor="start" max={450} />
            <Bar
              name="damage"
              x={110}
              y={48}
              w={460}
              h={36}
              paint="yellow"
              bar={own.bossProNode}
              label={own.bossProLab}
            />
            <Icon ref={own.bossBoxNode} icon="chestGold" x={632} y={40} size={88} />
            <Title name="boxes" label={own.bossBoxNumLab} x={634} y={78} size={32} />
          </Slab>
          <Tappable name="craze" x={586} y={159} w={140} h={52} click={[BossHud, 'onClickShowBossKB']}>
            <Slab w={140} h={52} paint={color.red} cutY={6} rim={3} />
            <Icon icon="faceAngry" x={34} y={24} size={46} />
            <Title label={own.bossKBLayerLab} x={96} y={24} size={32} max={64} />
          </Tappable>
          <At name="crazeTip" ref={own.bossKBDescNode} x={656} y={238} active={false}>
            <Slab x={-390} w={460} h={170} radius={28} paint={color.slate} cutY={6}>
              <Paragraph text="CORPS_CRAZE" x={24} y={34} w={412} h={136} size={25} paint={color.paper} />
            </Slab>
            <Picture path="images/kit/tooltipTip" x={-22} y={-24} w={44} h={36} turn={180} />
          </At>
        </At>
      </Top>
      <At ref={own.flights} {...BATTLE_LINE} />
    </Page>
  );
  head.value.data = { head: boss.uuid };
  return page;
}
