/** The card of a hero that a summon has brought. */
import { type Label, type Node, partsOf, type Sprite } from '#engine';
import { type CommonRewardItem, Goods } from '#game/common/cells';
import { CARD_WIDTH, CardBody, DealtCard, type DealtEntry } from '#game/common/dealing/DealtCard';
import { getQualityFontColor, heroGlow, heroOf, isNewHero, LEGENDARY_HERO } from '#game/common/dealing/qualities';
import {
  At,
  Box,
  campPath,
  classPath,
  Flat,
  Icon,
  Picture,
  Pulse,
  Spin,
  type StarRow,
  Stars,
  Title,
} from '#game/common/widgets';
import { getHeroInitCfgByQuality } from '#game/data/lookups/heroes';
import { i18nUtil } from '#game/i18n/i18nUtil';

const HEIGHT = 187;
/** The scale of the roster's card, which is drawn 160 wide. */
const FIT = CARD_WIDTH / 160;

export class HeroDrawCard extends DealtCard {
  portrait!: Node;
  /** Shown in place of the portrait if the card holds no hero. */
  other!: CommonRewardItem;
  bg!: Sprite;
  spr!: Sprite;
  top!: Sprite;
  campbg!: Sprite;
  occu!: Sprite;
  nameLab!: Label;
  countLab!: Label;
  stars!: StarRow;

  override fill({ icon, num }: DealtEntry) {
    const hero = heroOf(icon);
    this.portrait.active = hero !== undefined;
    this.other.node.active = hero === undefined;
    this.fresh.active = isNewHero(icon);
    if (!hero) {
      this.other.data = { icon, num };
      return;
    }
    const { uuid, quality } = hero;
    this.bg.path = `images/hero/card-${quality}`;
    this.spr.path = `images/hero/face-${uuid}`;
    this.top.path = `images/hero/cardTop-${quality}`;
    this.campbg.path = campPath(hero.campsite);
    this.occu.path = classPath(hero.heroType);
    i18nUtil.t(this.nameLab, hero.name);
    this.nameLab.color = getQualityFontColor(quality);
    this.countLab.string = `x${num}`;
    this.stars.count = getHeroInitCfgByQuality(quality)?.star ?? 1;
    this.light(heroGlow(quality), { hasHalo: quality >= LEGENDARY_HERO });
  }
}

export function HeroCardTemplate() {
  const own = partsOf(HeroDrawCard);
  const layer = { x: -8 * FIT, y: -28 * FIT, w: 176 * FIT, h: 270 * FIT };
  const halo = [
    <Icon path="images/dealing/shine" size={310} tint="#ffe08c" opacity={200}>
      <Spin degreesPerSecond={24} />
    </Icon>,
    <Flat x={-85} y={-108} w={170} h={217} radius={38} paint="#ffd25f" alpha={0.85}>
      <Pulse swell={1.05} seconds={1.1} />
    </Flat>,
    <Flat x={-78} y={-101} w={156} h={203} radius={32} paint="#fffbe0" />,
  ];
  return (
    <Box name="card" w={CARD_WIDTH} h={HEIGHT}>
      <HeroDrawCard parts={own} />
      <CardBody parts={own} h={HEIGHT} halo={halo}>
        <Goods item={own.other} y={24} size={CARD_WIDTH} preview={false} />
        <At ref={own.portrait}>
          <Picture {...layer} sprite={own.bg} />
          <Picture w={CARD_WIDTH} h={168 * FIT} sprite={own.spr} />
          <Picture {...layer} sprite={own.top} />
          <Stars row={own.stars} x={70} y={162} size={25} />
          <Icon sprite={own.campbg} x={123} y={20} size={38} />
          <Icon sprite={own.occu} x={123} y={58} size={36} />
          <Title name="count" label={own.countLab} x={14} y={130} size={24} anchor="start" edge={0.28} />
          <Title name="name" label={own.nameLab} x={70} y={HEIGHT + 20} size={24} max={158} edge={0.24} />
        </At>
      </CardBody>
    </Box>
  );
}
