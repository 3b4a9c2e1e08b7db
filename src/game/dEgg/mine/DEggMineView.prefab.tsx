/** A shaft under the snow, with the tools at the bottom. A tall screen shows more sky. */
import { Particles, partsOf, prefab, Widget } from '#engine';
import {
  At,
  BelowNotch,
  Blocker,
  Bottom,
  Caption,
  DarkBar,
  Deck,
  Disc,
  Drift,
  Flat,
  Icon,
  Page,
  Picture,
  RoundButton,
  shade,
  Text,
  Title,
  Top,
} from '#game/common/widgets';
import { DEggMineView } from './DEggMineView';
import { PlainGround } from './PlainGround';
import { PassButton } from './pass/PassBar';
import { FindsLayer } from './shaft/Finds';
import { picturePath, ROCK_PAINT } from './shaft/measures';
import { ShaftWindow } from './shaft/Shaft';
import { ToolButtons } from './shaft/ToolBelt';

const BOARD = { x: 375, y: 216 };
// biome-ignore format: x, y, radius
const BOULDERS = [[24, 300, 20], [726, 380, 24], [20, 560, 26], [730, 690, 20], [26, 820, 18], [722, 900, 22]];

export const bundles = ['mining'];

export default prefab(() => {
  const view = partsOf(DEggMineView);
  return (
    <Page name="DEggMineView">
      <DEggMineView parts={view} />
      <PlainGround paint="#7f9fe6" />
      <At width={750}>
        <Widget top={0} left={0} />
        <Particles
          path="images/kit/disc"
          rate={5}
          size={[7, 14]}
          speed={[50, 90]}
          direction={[255, 280]}
          lifetime={[6, 8]}
          endScale={1}
        />
      </At>
      <Bottom>
        {[-50, -210].map((y, i) => (
          <Picture path={picturePath('cloud')} x={i ? -60 : 400} y={y} w={280} h={150}>
            <Drift reach={i ? 25 : -30} seconds={9} />
          </Picture>
        ))}
        <Flat y={236} w={750} h={820} radius={0} paint={ROCK_PAINT} />
        <Picture path={picturePath('surface')} w={750} h={240} />
        {BOULDERS.map(([x, y, r]) => (
          <Disc x={x} y={y} r={r * 1.3} ry={r} paint={shade(ROCK_PAINT, 0.18)} />
        ))}
        <Deck y={1044} />
        <PassButton bar={view.passBar} x={42} y={954} click={[DEggMineView, 'onClickBtnBp']} />
        <ShaftWindow shaft={view.shaft} {...BOARD} />
        <RoundButton name="ranking" mark="ranking" x={610} y={952} size={72} click={[DEggMineView, 'onClickBtnRank']} />
        <Caption text="LEGION_62" x={646} y={1022} size={23} max={130} />
        <ToolButtons belt={view.belt} x={38} y={1082} />
        <FindsLayer finds={view.finds} belt={view.belt} {...BOARD} />
      </Bottom>
      <Top>
        <BelowNotch />
        <RoundButton name="back" mark="back" x={20} y={60} size={76} click={[DEggMineView, 'onClickClose']} />
        <DarkBar x={522} y={64} w={204} h={52} alpha={0.9}>
          <Icon icon="pickaxe" x={26} y={25} size={64} />
          <Title name="hoes" label={view.HoeLab} x={124} y={26} size={29} max={132} edge={0.16} drop={0} />
        </DarkBar>
        <DarkBar ref={view.remainPlate} x={584} y={119} w={142} h={34}>
          <Text name="nextHoe" label={view.RemainLab} x={71} y={17} size={22} anchor="middle" paint="#ffd75e" strong />
        </DarkBar>
      </Top>
      <Blocker name="lock" ref={view.LockNode} active={false} />
    </Page>
  );
});
