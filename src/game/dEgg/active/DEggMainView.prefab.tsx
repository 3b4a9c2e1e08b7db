/** The winter fair with its six places, under the time that is left. */
import { type Children, Node, partsOf, prefab, type Ref, refs } from '#engine';
import { Golem } from '#game/common/festival/Golem';
import { Scenery } from '#game/common/scenery/Scenery';
import {
  At,
  BelowNotch,
  Blocker,
  type Click,
  color,
  Disc,
  GroundShadow,
  Icon,
  Page,
  PageHead,
  Picture,
  Placard,
  Pulse,
  SlideIn,
  Tappable,
  TimeLeft,
  Top,
} from '#game/common/widgets';
import { DEggMainView as Hub } from './DEggMainView';

export const bundles = ['festival-snow', 'scenery-fair', 'event-bosses'];

interface PlaceProps {
  name: string;
  /** The middle of the sign with the place's name. */
  x: number;
  y: number;
  h: number;
  text: string;
  click: Click;
  body?: Ref<Node>;
  title?: Ref<Node>;
  dot?: Ref<Node>;
  isMain?: boolean;
  /** The drawing of the place, put at the same point as the sign. */
  children: Children;
}

const Place = ({ name, x, y, h, text, click, body, title, dot, isMain, children }: PlaceProps) => (
  <Tappable name={name} x={x - 110} y={y + 30 - h} w={220} h={h} click={click}>
    <At x={110} y={h - 30}>
      <At ref={body}>{children}</At>
      <Placard name="title" ref={title} text={text} dot={dot} {...(isMain && { paint: color.yellow, size: 31 })} />
    </At>
  </Tappable>
);

const StallSign = ({ x, icon }: { x: number; icon: string }) => (
  <At x={x} y={-238}>
    <Disc r={44} paint={color.ink} />
    <Disc r={38} paint={color.paper} />
    <Icon icon={icon} y={-2} size={58} />
  </At>
);

export default prefab(() => {
  const own = partsOf(Hub);
  const [battlePlaces, battleTitles] = [refs(Node, 3), refs(Node, 3)];
  return (
    <Page name="DEggMainView">
      <Hub parts={own} battlePlaces={battlePlaces} battleTitles={battleTitles} />
      <SlideIn />
      <Blocker />
      <At x={375} y={667}>
        <Scenery place="fair" />
      </At>
      <TimeLeft name="timeLeft" x={375} y={208} anchor="middle" label={own.timeDescLab} time={own.timeLab} />
      <Place name="exchange" x={118} y={954} h={330} text="christma_18" click={[Hub, 'onClickExchange']}>
        <StallSign x={-20} icon="exchange" />
      </Place>
      <Place
        name="packs"
        x={626}
        y={954}
        h={330}
        text="christma_21"
        click={[Hub, 'onClickGift']}
        body={battlePlaces[0]}
        title={battleTitles[0]}
        dot={own.giftRed}
      >
        <StallSign x={26} icon="present" />
      </Place>
      <Place name="reindeer" x={372} y={1006} h={420} text="christma_23" click={[Hub, 'onClickReindeer']} isMain>
        <GroundShadow y={-56} r={120} />
        <At ref={own.deerSpine} y={-50}>
          <At>
            <Pulse swell={1.025} seconds={2.4} />
            <Picture path="images/festival/reindeer-hungry" x={-168} y={-370} w={336} h={378} />
          </At>
        </At>
        <Icon icon="deerGrass" x={-85} y={-68} size={88} />
      </Place>
      <Place
        name="mine"
        x={142}
        y={1262}
        h={230}
        text="christma_22"
        click={[Hub, 'onClickMine']}
        body={battlePlaces[1]}
        title={battleTitles[1]}
        dot={own.mineRed}
      >
        <Picture ref={own.mineSpine} path="images/festival/burrow" x={-160} y={-220} w={320} h={200} />
      </Place>
      <Place name="sign" x={380} y={1262} h={220} text="christma_19" click={[Hub, 'onClickSign']} dot={own.signRed}>
        <GroundShadow y={-38} r={70} />
        <Picture path="images/festival/calendar" x={-80} y={-202} w={160} h={170} />
      </Place>
      <Place
        name="map"
        x={610}
        y={1262}
        h={250}
        text="christma_84"
        click={[Hub, 'onClickBattle']}
        body={battlePlaces[2]}
        title={battleTitles[2]}
        dot={own.battleRed}
      >
        <GroundShadow y={-40} r={90} />
        <Golem id={6015} y={-38} size={0.9} flip />
      </Place>
      <Top>
        <BelowNotch />
        <PageHead text="christma_17" back={[Hub, 'onClickClose']} room={560} />
      </Top>
    </Page>
  );
});
