/** What the goods icon looks like: 124 × 124 at its usual size, with signs that stand out by up to 10. */
import { Label, Mask, partsOf, type Ref, ref, Sprite } from '#engine';
import { CommonRewardItem } from '../CommonRewardItem';
import {
  At,
  Box,
  CELL,
  color,
  Disc,
  Frame,
  FrameLayer,
  Icon,
  LevelTag,
  type Placed,
  RedDot,
  SMALLEST_LETTERS,
  Stars,
  Tag,
  Title,
} from '../widgets';
import { HeroBadges } from './HeroBadges';
import { PreviewGoodsClick } from './PreviewGoodsClick';

const SIGN_PAINT = '#5b3a8e';
/** On a smaller icon a voucher says "8h" instead of "8 hour(s)". */
const ROOM_FOR_WORDS = 98;

export interface GoodsProps extends Placed {
  size?: number;
  /** Set its `data` to a goods record. */
  item?: Ref<CommonRewardItem>;
  /** False: a tap opens nothing. */
  preview?: boolean;
}

export function Goods({ size = CELL, item, preview = true, children, ...at }: GoodsProps) {
  const parts = partsOf(CommonRewardItem);
  const badges = { camp: ref(Sprite), quality: ref(Sprite), role: ref(Sprite) };
  const labels = { Cnt: ref(Label), TimeLabel: ref(Label), ArtifactLv: ref(Label) };
  const tap = preview ? ref(PreviewGoodsClick) : undefined;
  // The count is never under 22 high on the page.
  const countSize = Math.max(25, (22 * CELL) / size);
  const hoursSize = Math.max(22, (SMALLEST_LETTERS * CELL) / size);
  return (
    <Box name="goods" {...at} w={size} h={size}>
      <Frame size={size} sprite={parts.Bg}>
        <Icon name="icon" sprite={parts.Icon} x={62} y={62} />
        <FrameLayer sprite={parts.frameTop} />
        <HeroBadges {...badges} />
        <Icon name="fragment" ref={parts.FragmentTip} icon="shard" x={21} size={38} active={false} />
        <Stars row={parts.StarNode} x={62} y={119} size={21} />
        <Title name="count" label={labels.Cnt} x={114} size={countSize} anchor="end" edge={0.28} />
        <Tag
          name="hours"
          ref={parts.TimeNode}
          label={labels.TimeLabel}
          x={62}
          y={11}
          size={hoursSize}
          paint={SIGN_PAINT}
          max={112}
          active={false}
        />
        <LevelTag
          name="level"
          ref={parts.ArtifactLvBg}
          label={labels.ArtifactLv}
          x={-6}
          y={-6}
          size={24}
          active={false}
        />
        <At name="skill" ref={parts.ArtifactSkill} x={103} y={21} active={false}>
          <Disc r={25.2} paint={color.ink} />
          <Disc r={20.8} paint={color.yellow} />
          <Disc r={16.5} paint={SIGN_PAINT} />
          <At width={34} height={34}>
            <Mask radius={17} />
            <Icon sprite={parts.ArtifactSkillHero} x={1} y={1} size={42} />
          </At>
          <Title name="unknownSkill" ref={parts.ArtifactSkillTip} string="?" size={26} edge={0} drop={0} />
        </At>
        <Tag name="new" ref={parts.ArtNew} text="GOODS_NEW" x={62} y={114} active={false} />
        <RedDot ref={parts.Redpoint} x={121} y={4} active={false} />
      </Frame>
      {tap && <PreviewGoodsClick ref={tap} />}
      <CommonRewardItem
        ref={item}
        {...labels}
        parts={parts}
        Campbg={badges.camp}
        Qualitybg={badges.quality}
        Occu={badges.role}
        ClickGoods={tap}
        hoursKey={size < ROOM_FOR_WORDS ? 'HOURS_SHORT' : 'GOODS_WOPIN_19'}
      />
      {children}
    </Box>
  );
}
