/** The page that announces a harder track. */
import { Node, prefab, refs, Skeleton } from '#engine';
import { At, Burst, Figure, GroundShadow, Page, Ribbon, TapAnywhere, TapToClose } from '#game/common/widgets';
import { HardNextView } from './HardNextView';

export const bundles = ['kit-banners'];

const BANNERS = [
  { paint: '#8a3fa8', cloth: 'yellow', text: 'KNGk_4', boss: 'grumbo' },
  { paint: '#5a1f3c', cloth: 'red', text: 'HERO_BUFF_56', boss: 'scorch' },
] as const;
const BOSS_SCALE = 2.16;

/** The troop, which looks up at the boss. */
const TROOP = [
  { who: 'boo', x: 150, y: 1150 },
  { who: 'twig', x: 620, y: 1150 },
  { who: 'ribbit', x: 285, y: 1186 },
  { who: 'boom', x: 520, y: 1186 },
  { who: 'pail', x: 400, y: 1200 },
];

export default prefab(() => {
  const [banners, bosses] = [refs(Node, BANNERS.length), refs(Node, BANNERS.length)];
  return (
    <Page name="HardNextView">
      <HardNextView banners={banners} bosses={bosses} />
      {BANNERS.map(({ paint, cloth, text, boss }, i) => (
        <At ref={banners[i]} active={false}>
          <Burst paint={paint} y={520} />
          <GroundShadow x={375} y={756} r={190} />
          <At ref={bosses[i]} x={375} y={752}>
            <node scaleX={-BOSS_SCALE} scaleY={BOSS_SCALE}>
              <Skeleton path={`spine/monster/${boss}`} animation="idle" />
            </node>
          </At>
          <Ribbon name="difficulty" x={40} y={716} w={670} h={140} paint={cloth} text={text} />
        </At>
      ))}
      {TROOP.map((hero) => (
        <Figure {...hero} scale={0.6} shadow={52} flip={hero.x > 375} />
      ))}
      <TapToClose />
      <TapAnywhere click={[HardNextView, 'onClickClose']} />
    </Page>
  );
});
