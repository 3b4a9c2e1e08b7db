/** The map, between the round's mode and time above and four buttons below. */
import { BlockInput, Fill, partsOf, prefab } from '#engine';
import {
  AboveHomeBar,
  At,
  BelowNotch,
  Blocker,
  Bottom,
  Caption,
  color,
  Deck,
  type DoorProps,
  Entry,
  Flat,
  HStack,
  Icon,
  Page,
  RoundButton,
  Scroll,
  Slab,
  Text,
  Title,
  Top,
} from '#game/common/widgets';
import { AbyssView } from './AbyssView';
import { AbyssMapPart } from './map/AbyssMapPart';
import { JawsPart } from './map/Jaws';
import { MAP } from './map/layout';

const [HOOD, FOOT] = [168, 1186];

export const bundles = ['abyss-map', 'icons-modes', 'icons-stock'];

/** One of the four buttons below the map. */
const Tool = ({ place, text, children, ...door }: DoorProps & { place: number }) => (
  <Entry {...door} string="" x={80 + place * 171} y={FOOT + 20} scale={1.06}>
    <Caption text={text} x={39} y={92} size={24} max={150} />
    {children}
  </Entry>
);

export default prefab(() => {
  const view = partsOf(AbyssView);
  const badge = { x: 3, y: 3, w: 156, h: 72, radius: 32, cutY: 7, rim: 4 };
  return (
    <Page name="AbyssView">
      <AbyssView parts={view} />
      <Blocker>
        <Fill color="#a283a4" />
      </Blocker>
      <Scroll name="map" scroll={view.scroll} w={750} h={1334} length={MAP.h} stretch={{ top: 0, bottom: 0 }} fitsEdges>
        <AbyssMapPart />
      </Scroll>
      <JawsPart jaws={view.intro} />
      <Top>
        <BelowNotch />
        <Flat y={-100} w={750} h={HOOD + 100} paint={color.plum} radius={0}>
          <BlockInput />
        </Flat>
        <Flat y={HOOD - 9} w={750} h={9} paint="#452a70" radius={0} />
        <Flat y={HOOD - 3} w={750} h={6} paint={color.ink} radius={0} />
        <RoundButton name="back" mark="back" x={20} y={60} size={76} click={[AbyssView, 'onClickClose']} />
        <At x={112} y={60}>
          <Slab x={3} y={3} w={440} h={72} radius={32} paint={color.dusk} />
          <Slab {...badge} paint={color.green} />
          <Slab {...badge} ref={view.nightmareNode} paint="#d8453f" />
          <Title name="mode" label={view.modeLab} x={81} y={37} size={30} max={128} />
          <HStack x={300} y={39} gap={10}>
            <Text text="HERO_BUFF_62" size={25} paint="#e6d8ff" max={124} strong />
            <Title name="time" label={view.timeLab} size={27} edge={0.12} drop={0} max={130} />
          </HStack>
        </At>
        <RoundButton name="help" mark="help" x={664} y={66} size={62} click={[AbyssView, 'onClickHelp']} />
      </Top>
      <Bottom>
        <AboveHomeBar />
        <Flat y={FOOT} w={750} h={260} paint={color.plum} radius={0}>
          <BlockInput />
        </Flat>
        <Deck y={FOOT} />
        <Tool name="shop" place={0} mark="shop" text="COMMON_SHOP" click={[AbyssView, 'onClickShop']} />
        <Tool
          name="buffs"
          ref={view.buffBtn}
          place={1}
          mark="valor"
          text="COMMON_HERO_DUTY_5"
          click={[AbyssView, 'onClickBuff']}
        />
        <Tool name="heroes" place={2} mark="heroes" text="HERO_XINXI_28" click={[AbyssView, 'onClickHero']} />
        <Tool name="sweep" place={3} mark="sweep" text="HD_MJ7" click={[AbyssView, 'onClickSweep']}>
          <Icon name="lock" ref={view.sweepTip} icon="lock" x={72} y={10} size={40} />
        </Tool>
      </Bottom>
    </Page>
  );
});
