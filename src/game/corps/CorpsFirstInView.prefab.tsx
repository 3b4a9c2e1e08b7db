/** The banner goes up, everybody cheers, and three rows say what there is to do. */
import { Node, partsOf, prefab, refs } from '#engine';
import {
  Blocker,
  Burst,
  CloseButton,
  Confetti,
  Figure,
  Icon,
  Page,
  Picture,
  Ribbon,
  Row,
  Slab,
  Text,
  Title,
} from '#game/common/widgets';
import { Banner } from './Banner';
import { CorpsFirstInView } from './CorpsFirstInView';

export const bundles = ['kit-banners'];

const GAINS = [
  { icon: 'wheel', text: 'LEGION_56' },
  { icon: 'chestGold', text: 'LEGION_57' },
  { icon: 'battle', text: 'LEGION_58' },
];
const GREETERS = [
  { who: 'crumb', x: 142, y: 700, scale: 0.8 },
  { who: 'bella', x: 610, y: 700, scale: 0.8, flip: true },
  { who: 'boo', x: 250, y: 722, scale: 0.76 },
  { who: 'nibble', x: 500, y: 722, scale: 0.76, flip: true },
];

export default prefab(() => {
  const view = partsOf(CorpsFirstInView);
  const gains = refs(Node, GAINS.length);
  return (
    <Page name="CorpsFirstInView">
      <CorpsFirstInView parts={view} gains={gains} />
      <Blocker />
      <Burst paint="#7d5cb8" y={500} />
      <Confetti y={90} h={620} count={40} />
      <Ribbon x={55} y={104} w={640} h={130} paint="yellow" text="DHYH_2" />
      <Picture path="images/corps/podium" x={29} y={650} w={692} h={132} />
      <Slab x={365} y={278} w={20} h={420} radius={10} paint="#b9713a" cut={5} cutY={0} />
      <Banner banner={view.banner} x={250} y={300} size={250} />
      {GREETERS.map((greeter) => (
        <Figure {...greeter} animation="start" shadow={62} />
      ))}
      <Title label={view.nameLab} x={375} y={812} size={44} max={680} />
      {GAINS.map(({ icon, text }, index) => (
        <Row ref={gains[index]} x={125} y={858 + index * 110} w={500} h={100}>
          <Icon icon={icon} x={70} y={46} size={80} />
          <Text text={text} x={136} y={47} size={34} max={340} strong />
        </Row>
      ))}
      <CloseButton ref={view.closeButton} x={329} y={1206} size={92} click={[CorpsFirstInView, 'onClickClose']} />
    </Page>
  );
});
