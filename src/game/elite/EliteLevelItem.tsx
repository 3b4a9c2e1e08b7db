/** The tile of an elite stage: its boss in his landscape, the stars that the player has won, and a button. */
import { easing, type Label, Mask, Node, partsOf, refs, type Skeleton, type Sprite, tween } from '#engine';
import { landOf } from '#game/common/scenery/places';
import {
  At,
  Box,
  type Candy,
  CandyButton,
  Caption,
  color,
  Figure,
  Flat,
  Icon,
  Picture,
  Slab,
  Title,
} from '#game/common/widgets';
import { Global } from '#game/data/Global';
import { getBarrierCfgById } from '#game/data/lookups/campaign';
import { ENEMY } from '#game/data/recordShapes';
import { i18nUtil } from '#game/i18n/i18nUtil';
import { BaseItem } from '#game/module/BaseItem';
import { playClickSound } from '#game/module/clickSound';
import { showFlyEffectParticle } from '#game/module/effects/flights';
import { LayerType } from '#game/module/LayerType';
import { UIView } from '#game/module/UIView';
import { ViewType } from '#game/module/ViewType';
import { expecting } from '#game/network/expecting';
import { RequestLock } from '#game/network/RequestLock';
import { ServerMsg } from '#game/network/ServerMsg';
import { showBoss } from './showBoss';
import { isOpen, MOST_STARS, type StageEntry, starsOf } from './stages';
import { Star, StarHole } from './stars';

export const TILE = { w: 328, h: 310, gap: 14 };
const WINDOW = { x: 4, y: 4, w: TILE.w - 8, h: TILE.h - 18 };
const STAMP_SECONDS = 0.3;

/** One stage in the list. With null for data, it is the tile after the last stage. */
export class EliteLevelItem extends BaseItem<StageEntry | null> {
  IndexLab!: Label;
  UnlockNode!: Node;
  LockNode!: Node;
  MoreNode!: Node;
  LockChapterLab!: Label;
  ground!: Sprite;
  HeroSpine!: Skeleton;
  stars: Node[] = [];
  BtnStart!: Candy;
  badge!: Node;

  readonly #request = new RequestLock({ opensPage: true, asker: this });

  override onData() {
    const stage = this.data;
    const isShut = !stage || !isOpen(stage);
    this.node.name = stage ? `stage${stage.id}` : 'more';
    this.MoreNode.active = !stage;
    this.LockNode.active = isShut;
    this.UnlockNode.active = !isShut;
    this.LockChapterLab.node.active = Boolean(stage?._showChapter);
    this.badge.active = Boolean(stage);
    this.badge.grey = isShut;
    if (!stage) return;
    this.IndexLab.string = String(stage.id);
    if (isShut) {
      const { map = 0, largeLevel = 0 } = getBarrierCfgById(stage.unlockCondition) ?? {};
      return i18nUtil.t(this.LockChapterLab, 'MINING_TIPS30', { 1: map, 2: largeLevel });
    }
    this.ground.path = `images/elite/ground-${landOf(stage.baseMap % 100)}`;
    showBoss(this.HeroSpine, stage.heroId[0]);
    this.HeroSpine.timeScale = 1.5;
    for (const [index, star] of this.stars.entries()) star.active = index < starsOf(stage.id);
    this.BtnStart.paint = starsOf(stage.id) < MOST_STARS ? 'green' : 'blue';
  }

  onClickBtnStar() {
    playClickSound();
    const stage = this.data;
    if (!stage) return;
    const onShown = expecting(ENEMY, ({ enemyHeroes }) => {
      const power = enemyHeroes.heroes.reduce((sum, hero) => sum + hero.power, 0);
      Global.SelectEliteLevel = stage.id;
      UIView._ins.showView(ViewType.EliteBarrierView, LayerType.uiLayer, { ...stage, power });
    });
    this.#request.getReq(ServerMsg.counterpart_fight_show, `id=${stage.id}`, onShown);
  }

  /** Shows the new stars on the tile one by one, and lets a copy of `flyer` fly from each to `goal`. */
  actStarAnimation(from: number, to: number, flyer: Node, goal: Node, onFirstLanded: () => void) {
    this.stars.slice(from, to).forEach((star, turn) => {
      const fly = () => {
        const [start, target] = [star, goal].map((node) => node.toWorld({ x: 0, y: 0 }));
        showFlyEffectParticle(flyer, 'star', start, target, 0.1 * (from + turn), turn ? undefined : onFirstLanded);
      };
      star.stopTweens();
      Object.assign(star, { scale: 5, opacity: 0 });
      tween(star).to(STAMP_SECONDS, { scale: 1, opacity: 255 }, easing.backOut).call(fly).start();
    });
  }
}

export function StageTile() {
  const item = partsOf(EliteLevelItem);
  const stars = refs(Node, MOST_STARS);
  const { w, h } = TILE;
  const starAt = (index: number) => ({ x: 179 + index * 39, y: 36, size: 46 });
  return (
    <Box w={w} h={h}>
      <EliteLevelItem parts={item} stars={stars} />
      <At name="lock" ref={item.LockNode}>
        <Flat w={w} h={h} radius={34} paint="#7c7190" line={6} />
        <Slab {...WINDOW} radius={30} paint="#5a4d70" cutY={14} width={4} />
        <Icon icon="lock" x={w / 2} y={120} size={104} />
        <Caption name="hint" label={item.LockChapterLab} x={w / 2} y={216} size={27} max={w - 40} />
        <At ref={item.MoreNode}>
          <Title text="Elite_25" x={w / 2} y={200} size={32} max={w - 50} />
          <Caption text="Elite_26" x={w / 2} y={242} size={27} paint="#e2d4f5" max={w - 50} />
        </At>
      </At>
      <At ref={item.UnlockNode}>
        <Flat w={w} h={h} radius={34} paint="#c58a4e" line={6} />
        <Box {...WINDOW}>
          <Mask radius={30} />
          <Picture w={WINDOW.w} h={WINDOW.h} sprite={item.ground} />
        </Box>
        <Flat {...WINDOW} radius={30} line={4} />
        <Figure skeleton={item.HeroSpine} x={126} y={210} scale={0.47} animation="idle_slow" />
        <Flat x={152} y={12} w={132} h={46} paint={color.night} alpha={0.55} />
        {stars.map((star, index) => [<StarHole {...starAt(index)} />, <Star ref={star} {...starAt(index)} />])}
        <CandyButton
          name="challenge"
          candy={item.BtnStart}
          x={64}
          y={212}
          size={[200, 80]}
          text="COMMON_CHALLENGE"
          click={[EliteLevelItem, 'onClickBtnStar']}
        />
      </At>
      <Slab ref={item.badge} x={9} y={9} w={58} h={58} radius={29} paint={color.yellow} cutY={6} rim={4}>
        <Title label={item.IndexLab} x={29} y={27} size={32} max={46} />
      </Slab>
    </Box>
  );
}
