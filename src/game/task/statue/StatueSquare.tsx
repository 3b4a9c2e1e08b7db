/** What the statue's page looks like. */
import { Label, partsOf, type Ref, refs } from '#engine';
import { Scenery } from '#game/common/scenery/Scenery';
import {
  At,
  Bar,
  Bottom,
  CandyButton,
  color,
  Halo,
  Heading,
  HStack,
  Icon,
  Paper,
  Plate,
  Row,
  Text,
  Title,
} from '#game/common/widgets';
import { SHEET } from '../layout';
import { BONUSES } from './bonuses';
import { StatuePage } from './StatuePage';

export function StatueSquare({ page }: { page: Ref<StatuePage> }) {
  const own = partsOf(StatuePage);
  const bonusLabels = refs(Label, 3);
  return (
    <Bottom name="statue">
      <StatuePage ref={page} parts={own} bonusLabels={bonusLabels} />
      <At x={375} y={667 - 150}>
        <Scenery place="statues" />
      </At>
      <Paper {...SHEET} y={732} />
      <Plate x={375} y={731} h={63} padding={30} look={{ paint: '#5a3a8e', radius: 26, cutY: 7, rim: 4 }}>
        <HStack y={-3} gap={12}>
          <Text text="HERO_BUFF_570" size={28} paint="#e6d6ff" strong />
          <Title name="level" label={own.lvLabS} size={34} edge={0.16} drop={0} />
        </HStack>
      </Plate>
      <Heading text="HERO_BUFF_569" x={375} y={806} w={660} />
      {BONUSES.map(({ mark, text }, index) => (
        <Row name={mark} x={36 + index * 230} y={844} w={218} h={144}>
          <Icon icon={mark} x={109} y={42} size={62} />
          <Text text={text} x={109} y={86} size={24} max={196} anchor="middle" paint={color.muted} strong />
          <Title name="bonus" label={bonusLabels[index]} x={109} y={116} size={31} max={190} paint="#b8f27a" />
        </Row>
      ))}
      <At name="points" ref={own.normalNodeS}>
        <Icon icon="monument" x={82} y={1084} size={84} />
        <Bar x={136} y={1066} w={556} h={44} paint="yellow" bar={own.bar} label={own.proLabS} />
      </At>
      <At ref={own.lvUpNodeS}>
        <Halo x={195} y={1042} w={360} h={110} />
        <CandyButton
          name="levelUp"
          x={195}
          y={1042}
          size={[360, 110]}
          mark="rise"
          text="COMMON_LV_UP"
          click={[StatuePage, 'onClickLvUp']}
          main
        />
      </At>
    </Bottom>
  );
}
