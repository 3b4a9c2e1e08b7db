/** The New Year's hub: islands in the evening sky. */
import { partsOf, prefab, refs } from '#engine';
import { Golem } from '#game/common/festival/Golem';
import { Scenery } from '#game/common/scenery/Scenery';
import {
  At,
  BelowNotch,
  Blocker,
  Bob,
  Figure,
  Icon,
  Page,
  PageHead,
  Picture,
  SlideIn,
  Spread,
  TimeLeft,
  Top,
} from '#game/common/widgets';
import { Island, IslandPart, type IslandProps } from './Island';
import { NewYearMainView as Hub } from './NewYearMainView';

export const bundles = ['festival-island', 'scenery-dusk', 'event-bosses'];

const thing = (name: string) => <Icon path={`images/festival/${name}-large`} y={-46} size={124} />;
const [battle, collecting] = [{ window: 'battleCountDown' }, { window: 'signCountDown' }] as const;

const islandsOfHub = (): IslandProps[] => [
  {
    name: 'boss',
    text: 'CJ_HD39',
    ...battle,
    isMain: true,
    at: [375, 584, 330, 330],
    click: [Hub, 'onClickBtnBoss'],
    dots: ['beastDot'],
    children: (
      <Picture path="images/festival/airship" x={-230} y={-340} w={460} h={350}>
        <Bob height={12} seconds={1.7} />
      </Picture>
    ),
  },
  {
    name: 'pass',
    text: 'CJ_HD38',
    ...battle,
    at: [144, 826, 264, 180],
    click: [Hub, 'onClickBtnBP'],
    dots: ['bpDot', 'taskDot'],
    children: <Figure monster="chomps" scale={0.8} />,
  },
  {
    name: 'map',
    text: 'christma_84',
    ...battle,
    at: [606, 826, 264, 190],
    click: [Hub, 'onClickBtnSnow'],
    dots: ['fightDot'],
    children: <Golem id={6017} size={0.8} flip />,
  },
  {
    name: 'swap',
    text: 'YIXZH_4',
    at: [375, 850, 140, 90],
    click: [Hub, 'onClickBtnSwap'],
    children: <Picture path="images/festival/sheep" x={-58} y={-88} w={117} h={99} />,
  },
  {
    name: 'wish',
    text: 'CJ_HD34',
    ...collecting,
    at: [104, 1104, 156, 110],
    click: [Hub, 'onClickBtnWish'],
    children: thing('wishingWell'),
  },
  {
    name: 'sign',
    text: 'CJ_HD31',
    ...collecting,
    at: [285, 1160, 156, 110],
    click: [Hub, 'onClickBtnSign'],
    dots: ['signDot'],
    children: thing('calendar'),
  },
  {
    name: 'exchange',
    text: 'CJ_HD32',
    ...collecting,
    at: [466, 1104, 156, 110],
    click: [Hub, 'onClickBtnWord'],
    children: thing('lantern'),
  },
  {
    name: 'packs',
    text: 'CJ_HD33',
    ...collecting,
    at: [646, 1160, 156, 110],
    click: [Hub, 'onClickBtnGift'],
    dots: ['saleDot'],
    children: thing('present'),
  },
];

export default prefab(() => {
  const plans = islandsOfHub();
  const own = partsOf(Hub);
  const islands = refs(Island, plans.length);
  return (
    <Page name="NewYearMainView">
      <Hub parts={own} islands={islands} />
      <SlideIn />
      <Blocker />
      <At x={375} y={667}>
        <Scenery place="dusk" />
      </At>
      <Page>
        <Spread />
        {plans.map((plan, index) => (
          <IslandPart {...plan} island={islands[index]} />
        ))}
      </Page>
      <Top>
        <BelowNotch />
        <PageHead text="CJ_HD37" back={[Hub, 'onClickClose']} room={560} />
        <TimeLeft name="timeLeft" x={375} y={152} anchor="middle" label={own.timeDescLab} time={own.timeLab} />
      </Top>
    </Page>
  );
});
