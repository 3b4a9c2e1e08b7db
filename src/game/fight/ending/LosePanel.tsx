/** The page of a loss: the troop under a cloud, advice, and another try. */
import { Button, Component, partsOf, type Ref, tween } from '#engine';
import {
  At,
  Burst,
  type Click,
  Flat,
  Icon,
  Page,
  Paper,
  Picture,
  Ribbon,
  RoundButton,
  Row,
  TapAnywhere,
  Text,
} from '#game/common/widgets';
import { ADVICE, type Advice } from './advice';
import { Crowd } from './Crowd';
import { EndButtons, type EndHandlers, EndPanel } from './EndPanel';

const ROW_STEP = 100;

export class LosePanel extends EndPanel {
  show(heroIds: readonly number[], offers: { restart: boolean }) {
    this.appear();
    this.crowd.grieve(heroIds);
    this.goOnButton.active = offers.restart;
  }
}

class Raindrop extends Component {
  delay = 0;

  override onLoad() {
    const { x, y } = this.node;
    const fall = tween(this.node)
      .set({ x, y, opacity: 255 })
      .to(0.7, { x: x - 24, y: y - 84, opacity: 0 })
      .repeatForever();
    this.scheduleOnce(() => fall.start(), this.delay);
  }
}

export const RainCloud = ({ y = 0 }) => (
  <At y={y}>
    {[300, 350, 402, 456, 484].map((x, i) => (
      <Flat x={x} y={236} w={7} h={26} paint="#9fd2ff" turn={16}>
        <Raindrop delay={((i * 3) % 5) * 0.14} />
      </Flat>
    ))}
    <Picture path="images/fight/cloud" x={250} y={130} w={280} h={128} />
  </At>
);

interface LosePanelProps extends EndHandlers {
  panel: Ref<LosePanel>;
  follow: (advice: Advice) => Click;
}

export function LosePanelPart({ panel, follow, ...handlers }: LosePanelProps) {
  const own = partsOf(LosePanel);
  const advice = Object.keys(ADVICE) as Advice[];
  return (
    <Page name="lose" active={false}>
      <Burst paint="#5d6788" y={420} />
      <TapAnywhere click={handlers.close} />
      <At>
        <RainCloud />
        <At x={375} y={530}>
          <Crowd ref={own.crowd} />
        </At>
        <Ribbon x={35} y={540} w={680} h={140} paint="steel" text="COMMON_LOSE" size={92} />
        <Paper x={40} y={700} w={670} h={116 + advice.length * ROW_STEP}>
          <Text text="BARRIER_LOSE_DESC" x={335} y={52} size={31} anchor="middle" max={600} strong />
          {advice.map((one, i) => (
            <Row name={one} x={30} y={86 + i * ROW_STEP} w={610} h={90}>
              <Button click={follow(one)} pressedScale={0.98} />
              <Icon icon={ADVICE[one].mark} x={58} y={42} size={68} />
              <Text text={ADVICE[one].text} x={112} y={42} size={31} max={400} strong />
              <RoundButton mark="arrowRight" x={528} y={9} size={66} click={follow(one)} />
            </Row>
          ))}
        </Paper>
      </At>
      <EndButtons {...handlers} name="restart" text="MINING_TIPS41" goOnButton={own.goOnButton} />
      <LosePanel ref={panel} parts={own} />
    </Page>
  );
}
