/** An artifact's skill on dark ground; whether it works stands on the light strip below. */
import { Component, type Label, Mask, type Node, partsOf, type Ref, Widget } from '#engine';
import { i18n } from '#game/i18n/i18n';
import { i18nUtil } from '#game/i18n/i18nUtil';
import { At, Box, color, Flat, Icon, Paragraph, rowPaint, Text, Title } from '../widgets';
import type { ArtifactInfo } from './artifactInfo';
import { FramedFace, type HeroFace } from './HeroFace';
import { INNER } from './ItemHead';

const FIELD = { w: INNER.w, h: 226 };
const STRIP = 54;

export class SkillField extends Component {
  SkillUnkown!: Node;
  SkillNull!: Node;
  hiddenTitle!: Label;
  SkillNode!: Node;
  SkillTitle!: Label;
  SkillDes!: Label;
  SkillHead!: HeroFace;
  activeTip!: Node;
  idleTip!: Node;

  show(skill: ArtifactInfo['skill'], wearer: number) {
    const isKnown = typeof skill === 'object';
    this.SkillUnkown.active = !isKnown;
    this.SkillNull.active = skill === 'none';
    const secret = () => (skill === 'hidden' ? `${i18n.t('HERO_BUFF_487')}(???)` : '');
    i18nUtil.t(this.hiddenTitle, 'COMMON_NULL', { 1: secret });
    this.SkillNode.active = isKnown;
    if (!isKnown) return;
    i18nUtil.t(this.SkillTitle, skill.name1);
    const description = () => `<outline color=#000000 width=2>${i18n.t(skill.name)}</outline>`;
    i18nUtil.t(this.SkillDes, 'COMMON_NULL', { 1: description });
    this.SkillHead.show(skill.heroId);
    this.activeTip.active = wearer === skill.heroId;
    this.idleTip.active = wearer !== skill.heroId;
  }
}

/** Keeps itself at the foot of the panel. */
export function SkillPlate({ field }: { field: Ref<SkillField> }) {
  const own = partsOf(SkillField);
  const middle = { x: FIELD.w / 2, max: FIELD.w - 40 };
  return (
    <Flat name="skillField" {...FIELD} paint={color.slate} radius={26}>
      <Widget left={INNER.x} bottom={66} />
      <SkillField ref={field} parts={own} />
      <Icon ref={own.SkillUnkown} icon="help" x={middle.x} y={84} size={76} />
      <Text {...middle} ref={own.SkillNull} text="SQYH_4" y={162} size={27} paint={color.paper} anchor="middle" />
      <Title {...middle} label={own.hiddenTitle} y={164} size={30} paint={color.gold} />
      <At ref={own.SkillNode}>
        <Box y={FIELD.h - STRIP} w={FIELD.w} h={STRIP}>
          <Mask />
          <Flat y={-STRIP} w={FIELD.w} h={STRIP * 2} paint={rowPaint.open} radius={26} />
        </Box>
        <FramedFace face={own.SkillHead} x={22} y={28} size={112} />
        <Title label={own.SkillTitle} x={156} y={46} size={30} anchor="start" paint={color.gold} max={366} />
        <Paragraph label={own.SkillDes} x={156} y={88} w={372} h={94} size={24} paint={color.white} rich />
        <Title {...middle} ref={own.activeTip} text="HERO_BUFF_492" y={FIELD.h - 28} size={28} paint="#85ef45" />
        <Text {...middle} ref={own.idleTip} text="SQYH_3" y={FIELD.h - 27} size={25} paint="#666666" anchor="middle" />
      </At>
      <Flat {...FIELD} radius={26} line={5} />
    </Flat>
  );
}
