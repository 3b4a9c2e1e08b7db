/** A guild's banner: an emblem on a cloth, and if wanted its level below. */
import { Component, Label, partsOf, type Ref, ref, type Sprite } from '#engine';
import { getCorpsIcon, getCorpsIconBg } from '#game/common/utils/guildEmblem';
import { Box, Icon, LevelTag, type Placed } from '#game/common/widgets';

export class CorpsBanner extends Component {
  cloth!: Sprite;
  emblem!: Sprite;
  level?: Label;

  show({ flag, icon, grade }: { flag: number; icon: number; grade?: number }) {
    this.cloth.path = getCorpsIconBg(flag);
    this.emblem.path = getCorpsIcon(icon);
    if (this.level) this.level.string = `Lv.${grade}`;
  }
}

export function Banner(props: Placed & { banner: Ref<CorpsBanner>; size: number; withLevel?: boolean }) {
  const { banner, size, withLevel, ...at } = props;
  const own = partsOf(CorpsBanner);
  const level = withLevel ? ref(Label) : undefined;
  return (
    <Box name="banner" {...at} w={size} h={size}>
      <CorpsBanner ref={banner} parts={own} level={level} />
      <Icon sprite={own.cloth} x={size / 2} y={size / 2} size={size} />
      <Icon sprite={own.emblem} x={size / 2} y={size * 0.45} size={size * 0.56} />
      {level && <LevelTag label={level} x={size / 2} y={size - 20} size={22} anchor="middle" />}
    </Box>
  );
}
