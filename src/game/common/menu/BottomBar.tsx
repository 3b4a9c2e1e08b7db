/** The bar of tabs. Those whose screen is not built stay away, and the others close up around the middle. */
import { BlockInput, Button, DESIGN_WIDTH, type Handler, Label, Node, type Ref, ref, type TouchEvent } from '#engine';
import { UIView } from '#game/module/UIView';
import { At, Box, color, Deck, Flat, Icon, mix, RedDot, Slab, Text } from '../widgets';
import { TabButton } from './TabButton';
import { type MenuTab, TABS, TabId } from './tabs';

const BAR_TOP = 1222;
const PLATE = { top: 1192, h: 220, radius: 28, width: 6 };
/** Up to so many tabs there is room to draw them all alike, and as large as the way home. */
const FEW = { count: 4, widest: 220 };
/** The bar runs on below the page, under the home bar of a phone. */
const OVERHANG = 60;

interface BarProps {
  tabs: Ref<TabButton>[];
  click(id: TabId): Handler<TouchEvent>;
}

export function BottomBar({ tabs, click }: BarProps) {
  const built = TABS.filter(({ view }) => UIView.isBuilt(view));
  const areFew = built.length <= FEW.count;
  const stretch = DESIGN_WIDTH / total(built.map(({ width }) => width));
  const widthOf = (tab: MenuTab) => (areFew ? Math.min(FEW.widest, DESIGN_WIDTH / built.length) : tab.width * stretch);
  const left = (DESIGN_WIDTH - total(built.map(widthOf))) / 2;
  return (
    <>
      <Flat y={BAR_TOP} w={DESIGN_WIDTH} h={1334 - BAR_TOP + OVERHANG} paint={color.plum} radius={0}>
        <BlockInput />
      </Flat>
      <Deck y={BAR_TOP} />
      {TABS.map((tab, index) => (
        <Tab
          tab={tab}
          x={left + total(built.filter(({ id }) => id < tab.id).map(widthOf))}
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
  const { top, ...plate } = PLATE;
  const [size, signY] = isLarge ? [74, 1258] : [60, 1264];
  return (
    <Box name={tab.name} x={x} y={top} w={w} h={1334 - top} active={active}>
      <Button ref={button} click={click} target={spr} pressedScale={0.86} />
      {isLarge && <Slab {...plate} x={3} y={10} w={w - 6} paint={mix(color.plum, color.white, 0.14)} rim={4} />}
      <At>
        <At name="current" ref={paper} active={false}>
          <Slab {...plate} w={w} paint={color.paper} rim={5} />
        </At>
      </At>
      <At ref={sign} x={w / 2} y={signY - top}>
        <Icon name="spr" ref={spr} icon={tab.icon} size={size} />
        <Icon name="lock" ref={lock} icon="lock" x={18} y={16} size={34} active={false} />
        <RedDot ref={red} x={size / 2 - 4} y={(isLarge ? 14 : 6) - size / 2} active={false} />
      </At>
      <Text
        name="caption"
        label={caption}
        text={tab.caption}
        x={w / 2}
        y={1310 - top}
        size={isLarge ? 25 : 20.5}
        max={w - 6}
        anchor="middle"
        strong
      />
      <TabButton ref={look} {...{ button, paper, sign, spr, lock, red, caption, signY }} />
    </Box>
  );
}
