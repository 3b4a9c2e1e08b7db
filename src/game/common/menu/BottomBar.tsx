/** The bar of tabs. The home tab is larger than the others. */
import { BlockInput, Button, DESIGN_WIDTH, type Handler, partsOf, type Ref, type TouchEvent } from '#engine';
import { At, Box, color, Deck, Flat, Icon, mix, RedDot, Slab, Text } from '../widgets';
import { TabButton } from './TabButton';
import { type MenuTab, TABS, TabId } from './tabs';

const BAR_TOP = 1222;
const PLATE = { h: 220, radius: 28, width: 6 };
/** Heights are from the top of the page. */
const TAB_TOP = 1192;
const CAPTION_Y = 1310;
const LOOKS = {
  small: { icon: { y: 1264, size: 60, rise: 22 }, dotY: 6, captionSize: 20.5 },
  home: { icon: { y: 1258, size: 74, rise: 16 }, dotY: 14, captionSize: 25 },
};
/** The bar runs on below the page, under the home bar of a phone. */
const OVERHANG = 60;

interface BarProps {
  tabs: Ref<TabButton>[];
  click(id: TabId): Handler<TouchEvent>;
}

export function BottomBar({ tabs, click }: BarProps) {
  return (
    <>
      <Flat y={BAR_TOP} w={DESIGN_WIDTH} h={1334 - BAR_TOP + OVERHANG} paint={color.plum} radius={0}>
        <BlockInput />
      </Flat>
      <Deck y={BAR_TOP} />
      {TABS.map((tab, index) => (
        <Tab tab={tab} x={widthOf(TABS.slice(0, index))} look={tabs[index]} click={click(tab.id)} />
      ))}
    </>
  );
}

const widthOf = (tabs: readonly MenuTab[]) => tabs.reduce((sum, { width }) => sum + width, 0);

interface TabProps {
  tab: MenuTab;
  x: number;
  look: Ref<TabButton>;
  click: Handler<TouchEvent>;
}

function Tab({ tab, x, look, click }: TabProps) {
  const own = partsOf(TabButton);
  const { width: w } = tab;
  const isHome = tab.id === TabId.Home;
  const { icon, dotY, captionSize } = LOOKS[isHome ? 'home' : 'small'];
  return (
    <Box name={tab.name} x={x} y={TAB_TOP} w={w} h={1334 - TAB_TOP}>
      <Button ref={own.button} click={click} target={own.spr} pressedScale={0.86} />
      {isHome && <Slab {...PLATE} x={3} y={10} w={w - 6} paint={mix(color.plum, color.white, 0.14)} rim={4} />}
      <At>
        <At name="current" ref={own.paper} active={false}>
          <Slab {...PLATE} w={w} paint={color.paper} rim={5} />
        </At>
      </At>
      <At ref={own.sign} x={w / 2} y={icon.y - TAB_TOP}>
        <Icon name="spr" ref={own.spr} icon={tab.icon} size={icon.size} />
        <Icon name="lock" ref={own.lock} icon="lock" x={18} y={16} size={34} active={false} />
        <RedDot ref={own.red} x={icon.size / 2 - 8} y={dotY - icon.size / 2} active={false} />
      </At>
      <Text
        name="caption"
        label={own.caption}
        text={tab.caption}
        x={w / 2}
        y={CAPTION_Y - TAB_TOP}
        size={captionSize}
        max={w - 6}
        anchor="middle"
        strong
      />
      <TabButton ref={look} parts={own} rise={icon.rise} />
    </Box>
  );
}
