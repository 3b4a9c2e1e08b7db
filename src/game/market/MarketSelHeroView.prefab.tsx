/** The dialog in which the hero of the specials is chosen: the chosen one at full height, the others below. */
import { Mask, partsOf, prefab, refs } from '#engine';
import { HostFigurePart } from '#game/common/HostFigure';
import {
  Box,
  CandyButton,
  Choice,
  ClassChips,
  color,
  Dialog,
  Flat,
  Heading,
  Icon,
  List,
  Page,
  Picture,
  Rays,
  RoundButton,
  Stars,
  Text,
  Title,
  Well,
} from '#game/common/widgets';
import { OptionCard } from './deals/MarketSelHeroItem';
import { MarketSelHeroView } from './MarketSelHeroView';

const CARD = { x: 32, y: 62, w: 606, h: 236 };

export default prefab(() => {
  const view = partsOf(MarketSelHeroView);
  const filters = refs(Choice, 5);
  const button = { y: 784, size: [290, 92] } as const;
  return (
    <Page name="MarketSelHeroView">
      <MarketSelHeroView parts={view} filters={filters} />
      <Dialog w={670} h={930} title="HERO_BUFF_537" close={[MarketSelHeroView, 'onClickClose']}>
        <Box {...CARD}>
          <Mask radius={26} />
          <Picture ref={view.ground} path="images/kit/white" w={CARD.w} h={CARD.h} />
          <Rays x={118} y={140} r={640} count={16} paint={color.white} opacity={46} />
          <HostFigurePart host={view.host} x={128} y={244} scale={0.84} room={236} />
          <Title name="heroName" label={view.heroName} x={270} y={52} size={42} anchor="start" max={316} />
          <Stars row={view.stars} x={324} y={104} size={38} />
          <Icon sprite={view.camp} x={296} y={156} size={50} />
          <Icon sprite={view.role} x={352} y={156} size={50} />
          <RoundButton
            name="preview"
            mark="search"
            x={506}
            y={92}
            size={80}
            click={[MarketSelHeroView, 'onClickPreview']}
          />
          <Text text="HERO_BUFF_538" x={270} y={208} size={22} max={320} paint={color.white} strong />
        </Box>
        <Flat {...CARD} radius={26} line={5} />
        <Heading text="HERO_BUFF_539" x={335} y={328} w={CARD.w} />
        <ClassChips y={354} choices={filters} click={(heroType) => [MarketSelHeroView, 'onClickOccuBtn', heroType]} />
        <Well x={32} y={426} w={CARD.w} h={340} />
        <List
          list={view.grid}
          item={<OptionCard />}
          x={35}
          y={430}
          w={600}
          h={332}
          left={19}
          top={26}
          bottom={22}
          spacingX={22}
          spacingY={32}
          grid
        />
        <CandyButton
          {...button}
          name="cancel"
          x={36}
          paint="blue"
          text="HERO_CANCEL"
          click={[MarketSelHeroView, 'onClickClose']}
        />
        <CandyButton
          {...button}
          name="confirm"
          x={344}
          text="COMMON_CONFIRM"
          click={[MarketSelHeroView, 'onClickSure']}
        />
      </Dialog>
    </Page>
  );
});
