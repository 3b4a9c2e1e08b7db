/** The bars at the top and the foot of the main scene. */
import { Button, Node, partsOf, prefab, ref, refs } from '#engine';
import { isMoneyForSale, MenuNode } from './MenuNode';
import { BottomBar } from './menu/BottomBar';
import { RoundHead } from './menu/RoundHead';
import { TabButton } from './menu/TabButton';
import { TopBar } from './menu/TopBar';
import { TABS } from './menu/tabs';
import { Bottom, Box, color, Flat, Icon, LevelTag, Page, Pill, RollingNumber, Title, Top } from './widgets';

export default prefab(() => {
  const menu = partsOf(MenuNode);
  const [gear, tabs] = [ref(Node), refs(TabButton, TABS.length)];
  const topBar = partsOf(TopBar);
  const plus = isMoneyForSale();
  const lettering = { anchor: 'start', edge: 0.14, drop: 0 } as const;
  return (
    <Page name="MenuNode">
      <Top name="topNode" ref={menu.topNode}>
        <Box name="player" x={18} y={47} w={348} h={110}>
          <Button click={[MenuNode, 'onClickSetting']} target={gear} pressedScale={0.8} />
          <Flat x={58} y={14} w={290} h={80} paint={color.dusk} radius={26} alpha={0.82} line={4}>
            <Title {...lettering} name="name" label={topBar.nameLab} x={68} y={25} size={25} max={166} />
            <Icon icon="fists" x={85} y={56} size={38} />
            <Title {...lettering} name="power" x={107} y={56} size={23} paint={color.gold}>
              <RollingNumber ref={topBar.powerLab} />
            </Title>
            <Icon name="settings" ref={gear} icon="settings" x={258} y={40} size={42} />
          </Flat>
          <RoundHead sprite={topBar.headSpr} x={55} y={55} size={110} />
          <LevelTag name="level" label={topBar.lvLab} x={55} y={84} size={20} anchor="middle" />
        </Box>
        <Pill
          name="gold"
          mark="gold"
          x={380}
          y={70}
          rolling={topBar.coinLab}
          plus={plus}
          click={plus ? [MenuNode, 'onClickCoinAdd'] : undefined}
        />
        <Pill
          name="diamond"
          mark="gem"
          x={558}
          y={70}
          rolling={topBar.diamondLab}
          plus={plus}
          click={plus ? [MenuNode, 'onClickDiamondAdd'] : undefined}
        />
        <TopBar parts={topBar} />
      </Top>
      <Bottom name="bottom" ref={menu.bottom}>
        <BottomBar tabs={tabs} click={(id) => [MenuNode, 'onClickBottomBtn', id]} />
      </Bottom>
      <MenuNode parts={menu} tabs={tabs} />
    </Page>
  );
});
