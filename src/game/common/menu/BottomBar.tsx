/** The bar of tabs. Those whose screen is not built stay away, and the others share its width. */
import { BlockInput, Button, DESIGN_WIDTH, type Handler, Label, Node, type Ref, ref, type TouchEvent } from '#engine';
import { At, Box, color, Deck, Flat, Icon, mix, RedDot, Slab, Text } from '../widgets';
import { TabButton } from './TabButton';
import { isOffered, type MenuTab, TABS, TabId } from './tabs';

const BAR_TOP = 1222;
const PLATE = { h: 220, radius: 28, width: 6 };
/** Up to so many tabs there is room to draw them all alike, and as large as the way home. */
const FEW = 4;
/** From this width on a tab is lower, and its caption stands beside its icon. */
const WIDE_FROM = 300;
/** Heights are from the top of the page, places from the tab's middle. */
const LOOKS = {
  small: { top: 1192, icon: { x: 0, y: 1264, size: 60 }, rise: 22, caption: { x: 0, y: 1310, size: 20.5 } },
  large: { top: 1192, icon: { x: 0, y: 1258, size: 74 }, rise: 16, caption: { x: 0, y: 1310, size: 25 } },
  wide: { top: 1202, icon: { x: -66, y: 1278, size: 74 }, rise: 8, caption: { x: 48, y: 1276, size: 38 } },
};
/** The bar runs on below the page, under the home bar of a phone. */
const OVERHANG = 60;

interface BarProps {
  tabs: Ref<TabButton>[];
  click(id: TabId): Handler<TouchEvent>;
}

export function BottomBar({ tabs, click }: BarProps) {
  const built = TABS.filter(isOffered);
  const areFew = built.length <= FEW;
  const stretch = DESIGN_WIDTH / total(built.map(({ width }) => width));
  const widthOf = (tab: MenuTab) => (areFew ? DESIGN_WIDTH / built.length : tab.width * stretch);
  return (
    <>
      <Flat y={BAR_TOP} w={DESIGN_WIDTH} h={1334 - BAR_TOP + OVERHANG} paint={color.plum} radius={0}>
        <BlockInput />
      </Flat>
      <Deck y={BAR_TOP} />
      {TABS.map((tab, index) => (
        <Tab
          tab={tab}
          x={total(built.filter(({ id }) => id < tab.id).map(widthOf))}
          w={widthOf(tab)}
          isLarge={areFew || tab.id === TabId.Home}
          active={built.includes(tab)}
          look={tabs[index]}
          click={click(tab.id)}
        />
      ))}
    </>
  );
}

const total = (widths: number[]) => widths.reduce((sum, width) => sum + width, 0);

interface TabProps {
  tab: MenuTab;
  x: number;
  w: number;
  isLarge: boolean;
  active: boolean;
  look: Ref<TabButton>;
  click: Handler<TouchEvent>;
}

function Tab({ tab, x, w, isLarge, active, look, click }: TabProps) {
  const [paper, sign, spr, lock, red] = [ref(Node), ref(Node), ref(Node), ref(Node), ref(Node)];
  const [button, caption] = [ref(Button), ref(Label)];
  const isWide = w >= WIDE_FROM;
  const { top, icon, rise, caption: words } = LOOKS[isWide ? 'wide' : isLarge ? 'large' : 'small'];
  const { size } = icon;
  const plate = isWide ? { ...PLATE, x: 10, w: w - 20 } : { ...PLATE, x: 0, w };
  return (
    <Box name={tab.name} x={x} y={top} w={w} h={1334 - top} active={active}>
      <Button ref={button} click={click} target={spr} pressedScale={0.86} />
      {isLarge && (
        <Slab
          {...plate}
          x={plate.x + 3}
          y={isWide ? 14 : 10}
          w={plate.w - 6}
          paint={mix(color.plum, color.white, 0.14)}
          rim={4}
        />
      )}
      <At>
        <At name="current" ref={paper} active={false}>
          <Slab {...plate} paint={color.paper} rim={5} />
        </At>
      </At>
      <At ref={sign} x={w / 2 + icon.x} y={icon.y - top}>
        <Icon name="spr" ref={spr} icon={tab.icon} size={size} />
        <Icon name="lock" ref={lock} icon="lock" x={18} y={16} size={34} active={false} />
        <RedDot ref={red} x={size / 2 - 4} y={(isLarge ? 14 : 6) - size / 2} active={false} />
      </At>
      <Text
        name="caption"
        label={caption}
        text={tab.caption}
        x={w / 2 + words.x}
        y={words.y - top}
        size={words.size}
        max={isWide ? w * 0.42 : w - 6}
        anchor="middle"
        strong
      />
      <TabButton ref={look} {...{ button, paper, sign, spr, lock, red, caption, rise }} />
    </Box>
  );
}
