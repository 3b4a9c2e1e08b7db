/** The background of the login and loading screens: the heroes before the sleeping castle, under the game's name. */
import { Sprite, Widget } from '#engine';
import { Scenery } from '#game/common/scenery/Scenery';
import { At, BelowMenu, Bottom, type Click, color, Picture, Tappable, Text, Title } from '#game/common/widgets';
import { Global } from '#game/data/Global';
import { setting } from '#game/data/settings';
import { LocalizedSprite } from '#game/i18n/LocalizedSprite';
import type { Language } from '#game/i18n/wording';
import { Breathing } from './Breathing';
import { GANG, ROOM_BELOW_FEET } from './gang';

/** Heroes to the right of this x look to the left. */
const FACING_LINE = 420;

/** QQ has a picture of its own: the evening, with the name in plain letters for the logo. */
export const loginPlace = () => (Global.isQQ ? 'login@sunset' : 'login');

/** The name of the game, as each language writes it. */
const LOGO = {
  path: 'images/login/logo',
  paths: { zh: 'images/login/logoSimplified', tw: 'images/login/logoTraditional' } as Partial<Record<Language, string>>,
};

export const logoOf = (language: Language) => LOGO.paths[language] ?? LOGO.path;

export const LoginPicture = () => (
  <>
    <At name="BgLogin" x={375} y={667}>
      <Scenery place={loginPlace()} />
    </At>
    {GANG.map(({ hero, x, y }) => (
      <At x={x} y={y}>
        <Breathing />
        <StillFigure hero={hero} scaleX={x > FACING_LINE ? -1 : 1} />
      </At>
    ))}
    {Global.isQQ ? (
      <Title name="QQBgLogin" text="GAME_TITLE" x={375} y={330} size={110} max={660} paint={color.yellow} />
    ) : (
      <Picture name="logo" y={106} w={750} h={370}>
        <LocalizedSprite {...LOGO} />
        <Title text="GAME_SLOGAN" x={392} y={314} size={24} max={290} bend={0.0003} />
      </Picture>
    )}
    <Picture path="images/login/ground" y={1100} w={750} h={440} />
  </>
);

/** A figure without motion, with its feet at the origin. */
export const StillFigure = ({ hero, ...node }: { hero: string; scaleX?: number }) => (
  <node {...node} y={-ROOM_BELOW_FEET} anchorY={0}>
    <Sprite path={`images/login/gang/${hero}`} />
  </node>
);

const NOTICE = { size: 20, anchor: 'start', ink: '#2b5d94', drop: 0 } as const;

/**
 * The notices that the law demands in the mainland editions: health advice in the sky, the publication numbers at the
 * bottom.
 */
export const Notices = () => (
  <>
    <At>
      <Widget top={0} left={Global.isQQ ? 96 : 0} />
      <Title text="LOGIN_1" x={24} y={96} {...NOTICE} />
      <Title text="LOGIN_2" x={24} y={162} {...NOTICE} />
    </At>
    <Bottom>
      <Title text="LOGIN_3" values={{ 1: isbn() }} x={375} y={1310} size={20} max={720} ink="#3b2466" drop={0} />
    </Bottom>
  </>
);

const isbn = () => setting('PUBLICATION', 'ISBN 000-0-000-00000-0');

/** The sign with the age advice. On QQ it makes room for the host's menu in the upper right corner. */
export const AgeBadge = ({ click }: { click: Click }) => (
  <At>
    <Widget top={0} left={0} />
    <Tappable name="ageIcon" {...(Global.isQQ ? { x: 26, y: 110 } : { x: 656, y: 35 })} w={76} h={88} click={click}>
      {!Global.isQQ && <BelowMenu />}
      <Picture path="images/login/age" w={76} h={88} />
      <Title string="12+" x={38} y={34} size={30} paint={color.blue} max={60} />
      <Text text="LOGIN_AGE" x={38} y={64} size={20} anchor="middle" max={56} strong />
    </Tappable>
  </At>
);
