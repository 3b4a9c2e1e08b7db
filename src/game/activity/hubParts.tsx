/** What both hubs are made of: the wall, the list, and a tile in one of two shapes. */
import { Button, type Children, Fill, Mask, partsOf, type Ref, ref, type ScrollView, Sprite } from '#engine';
import { getRwdPath } from '#game/common/utils/goodsPictures';
import {
  At,
  BelowNotch,
  Blocker,
  Box,
  Cells,
  color,
  Flat,
  HStack,
  Icon,
  Picture,
  Plate,
  RedDot,
  Scroll,
  Text,
  Title,
  Top,
} from '#game/common/widgets';
import type { ACTIVITY_UUID } from '#game/data/Const';
import { BaseItem } from '#game/module/BaseItem';
import { playClickSound } from '#game/module/clickSound';
import { showPreviewGoods } from '#game/module/services/rewardPopups';
import { ActivityItem } from './ActivityItem';
import type { TowerStrip } from './TowerStrip';

/** The space above and below the list that the menu's bars take. */
const LIST = { top: 178, bottom: 118 };
const WIDTH = 702;
const WORDS = { paint: '#fff3d6', strong: true };

export const BANNER = {
  h: 190,
  radius: 36,
  lip: 10,
  title: { x: 28, y: 46, size: 40, max: 318 },
  time: { x: 25, y: 92, size: 24, max: 296 },
  prizes: { x: 24, y: 145, size: 23 },
  lock: { x: 554, y: 62, size: 84 },
  hint: { x: 554, y: 134, w: 262, h: 64, size: 25 },
};
export const DOOR: typeof BANNER = {
  h: 486,
  radius: 42,
  lip: 12,
  title: { x: 30, y: 318, size: 50, max: 640 },
  time: { x: 27, y: 374, size: 27, max: 600 },
  prizes: { x: 26, y: 431, size: 26 },
  lock: { x: 351, y: 126, size: 130 },
  hint: { x: 351, y: 224, w: 620, h: 50, size: 32 },
};

export function HubList({ scroll, children }: { scroll: Ref<ScrollView>; children: Children }) {
  return (
    <>
      <Blocker>
        <Fill color="#7d5cb8" />
      </Blocker>
      <Top>
        <BelowNotch />
        <Flat y={-100} w={750} h={248} paint="#9a7ad0" radius={0} />
        <Picture path="images/activity/swag" y={146} w={750} h={56} />
      </Top>
      <Scroll
        name="modes"
        scroll={scroll}
        y={LIST.top}
        w={750}
        h={1334 - LIST.top - LIST.bottom}
        stretch={LIST}
        fitsEdges
      >
        {children}
      </Scroll>
    </>
  );
}

interface TileProps {
  /** The name of both the node and the picture. */
  name: string;
  uuid: ACTIVITY_UUID;
  title: string;
  shape: typeof BANNER;
  item: Ref<ActivityItem>;
  towerNode?: Ref<TowerStrip>;
  /** The figures in the picture. */
  children?: Children;
}

export function Tile({ name, uuid, title, shape, item, towerNode, children }: TileProps) {
  const { h, radius, time, prizes } = shape;
  const parts = partsOf(ActivityItem);
  const window = { x: 4, y: 4, w: WIDTH - 8, h: h - 8 - shape.lip };
  const bgNode = (
    <At>
      <Flat w={WIDTH} h={h} radius={radius} paint="#c58a4e" line={6} />
      <Box {...window}>
        <Mask radius={radius - 4} />
        <Picture path={`images/activity/${name}`} x={-4} y={-4} w={WIDTH} h={h}>
          {children}
        </Picture>
      </Box>
      <Flat {...window} radius={radius - 4} line={4} />
      <Plate x={prizes.x} y={prizes.y} h={prizes.size * 2} padding={16} anchor="start" alpha={0.42}>
        <HStack gap={8}>
          <Text text="COMMON_ACTIVITY_RWD" size={prizes.size} {...WORDS} />
          <Cells cells={parts.rwdLayout} item={<PrizeIcon size={prizes.size * 2.26} />} gap={2} />
        </HStack>
      </Plate>
    </At>
  );
  const lockNode = (
    <At name="lock" active={false}>
      <Flat w={WIDTH} h={h} radius={radius} paint={color.night} alpha={0.45} />
      <Icon icon="lock" {...shape.lock} />
      <Title name="hint" label={parts.lockLab} {...shape.hint} />
    </At>
  );
  return (
    <Box name={name} x={24} w={WIDTH} h={h} active={false}>
      <ActivityItem
        ref={item}
        functionNum={uuid}
        parts={parts}
        bgNode={bgNode}
        lockNode={lockNode}
        towerNode={towerNode}
      />
      <Button click={[ActivityItem, 'onClickItem']} />
      {[bgNode, lockNode]}
      <Title text={title} anchor="start" {...shape.title} />
      <HStack x={time.x} y={time.y} gap={5} anchor="start">
        <Icon icon="clock" size={time.size * 1.42} />
        <Text name="time" label={parts.timeLab} size={time.size} max={time.max} {...WORDS} />
      </HStack>
      <RedDot ref={parts.redNode} x={WIDTH - 12} y={12} active={false} />
    </Box>
  );
}

/** Goods without a frame; a tap says what they are. */
class PrizeIconItem extends BaseItem<string> {
  icon!: Sprite;

  onData() {
    this.icon.path = getRwdPath(this.data);
  }

  onClick() {
    playClickSound();
    showPreviewGoods({ icon: this.data, num: 0 });
  }
}

function PrizeIcon({ size }: { size: number }) {
  const icon = ref(Sprite);
  return (
    <Icon name="prize" sprite={icon} size={size}>
      <PrizeIconItem icon={icon} />
      <Button click={[PrizeIconItem, 'onClick']} />
    </Icon>
  );
}
