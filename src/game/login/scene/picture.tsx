/** The picture behind the way into the game: the whole gang before the sleeping castle, under the game's name. */
import { Sprite, Widget } from '#engine';
import { Scenery } from '#game/common/scenery/Scenery';
import { At, color, Picture, type Placed, Text, Title } from '#game/common/widgets';
import { Breathing } from './Breathing';
import { GANG, ROOM_BELOW_FEET } from './gang';

/** Those to the right of this line look to the left. */
const FACING_LINE = 420;

export const LoginPicture = () => (
  <>
    <At name="BgLogin" x={375} y={667}>
      <Scenery place="login" />
    </At>
    {GANG.map(({ hero, x, y }) => (
      <At x={x} y={y}>
        <Breathing />
        <Still hero={hero} scaleX={x > FACING_LINE ? -1 : 1} />
      </At>
    ))}
    <Picture name="logo" path="images/login/logo" y={106} w={750} h={370}>
      <Title text="GAME_SLOGAN" x={392} y={314} size={24} max={290} bend={0.0003} />
    </Picture>
    <Picture path="images/login/ground" y={1100} w={750} h={440} />
  </>
);

/** Stands with its feet at the origin. */
export const Still = ({ hero, ...node }: { hero: string; scaleX?: number }) => (
  <node {...node} y={-ROOM_BELOW_FEET} anchorY={0}>
    <Sprite path={`images/login/gang/${hero}`} />
  </node>
);

/** What the law wants said in the mainland editions: advice in the free sky, and the age rating. */
export const Notices = (node: Placed) => (
  <At {...node}>
    <Widget top={0} left={0} />
    <Title text="LOGIN_1" x={24} y={104} size={20} anchor="start" ink="#2b5d94" drop={0} />
    <At name="ageIcon" x={694} y={79}>
      <Picture path="images/login/age" x={-38} y={-44} w={76} h={88} />
      <Title string="12+" y={-10} size={30} paint={color.blue} max={60} />
      <Text text="LOGIN_AGE" y={20} size={20} anchor="middle" max={56} strong />
    </At>
  </At>
);
