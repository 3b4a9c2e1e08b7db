/**
 * The head of a hero's page: the name in the colour of its quality, with the signs of class and camp. A tap on a sign
 * explains it.
 */
import { Component, type Label, type Node, partsOf, type Ref, type Sprite } from '#engine';
import { At, campPath, classPath, Icon, Picture, Tappable, Title } from '#game/common/widgets';
import type { HeroRow } from '#game/data/tables';
import { i18n } from '#game/i18n/i18n';
import { i18nUtil, write } from '#game/i18n/i18nUtil';
import { playClickSound } from '#game/module/clickSound';
import { actTip } from '#game/module/effects/motions';
import { Hint } from '../Hint';

/** The names' colours, from quality 1 on. */
const NAME_COLORS = ['#ffffff', '#6be1ff', '#e58bf7', '#e6861f', '#ff9a92'];
const TIP_SECONDS = 2;

export class NameBar extends Component {
  band!: Sprite;
  nameLab!: Label;
  occuSpr!: Sprite;
  campSpr!: Sprite;
  classTip!: Node;
  classText!: Label;
  campTip!: Node;
  campText!: Label;

  show({ name, quality, heroType, campsite, occupation, duty }: HeroRow) {
    this.band.path = `images/hero/nameBand-${quality}`;
    this.nameLab.color = NAME_COLORS[quality - 1] ?? NAME_COLORS[0];
    i18nUtil.t(this.nameLab, name);
    this.occuSpr.path = classPath(heroType);
    this.campSpr.path = campPath(campsite);
    write(this.classText, () => `${i18n.t('HERO_OCCU')}:${i18n.t(occupation)}\n${i18n.t('HERO_DUTY')}:${i18n.t(duty)}`);
    write(this.campText, () => i18n.t('ZY_MC_9', { 1: i18n.t(`ZY_MC_${campsite}`) }));
    this.hideTips();
  }

  onClickHelp(_event: unknown, which: string) {
    playClickSound();
    this.hideTips();
    actTip(which === 'class' ? this.classTip : this.campTip);
    this.scheduleOnce(this.hideTips, TIP_SECONDS);
  }

  private hideTips() {
    this.unschedule(this.hideTips);
    this.classTip.active = this.campTip.active = false;
  }
}

export function NameAndBadges({ bar }: { bar: Ref<NameBar> }) {
  const own = partsOf(NameBar);
  const badge = (name: string, x: number, sprite: Ref<Sprite>) => (
    <Tappable name={name} x={x - 33} y={56} w={66} h={80} click={[NameBar, 'onClickHelp', name]}>
      <Icon sprite={sprite} x={33} y={40} size={62} />
    </Tappable>
  );
  return (
    <At>
      <NameBar ref={bar} parts={own} />
      <Picture sprite={own.band} x={162} y={53} w={426} h={96} />
      <Title name="name" label={own.nameLab} x={375} y={92} size={38} max={286} bend={0.0003} />
      {badge('class', 631, own.occuSpr)}
      {badge('camp', 697, own.campSpr)}
      <Hint ref={own.classTip} label={own.classText} x={631} y={136} w={400} point={300} />
      <Hint ref={own.campTip} label={own.campText} x={697} y={136} w={370} point={330} />
    </At>
  );
}
