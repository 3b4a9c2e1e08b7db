/** The panel with a new player's goal, above the buttons at the bottom. */
import { partsOf, type Ref } from '#engine';
import { Goods } from '#game/common/cells';
import { Box, CandyButton, type Click, Icon, Pulse, Row, Tappable, Text } from '#game/common/widgets';
import { Hand } from './Hand';
import { DECK_Y } from './layout';
import { StageGoal } from './StageGoal';

const [W, H] = [366, 64];
/** The button's place: above the main button, with a gap to the chest. */
const CLAIM = { x: 50, size: [300, 78] } as const;

export function GoalPanel({ goal, click }: { goal: Ref<StageGoal>; click: Click }) {
  const own = partsOf(StageGoal);
  return (
    <Box name="goal" x={175} y={DECK_Y - 14} w={W} h={H}>
      <StageGoal ref={goal} parts={own} />
      <Tappable name="go" ref={own.mapTaskNoGet} w={W} h={H} click={click}>
        <Row w={W} h={H} radius={26} />
        <Icon icon="flag" x={34} y={28} size={42} />
        <Text name="task" label={own.mapTaskDesc} x={62} y={30} size={25} max={206} strong />
        <Goods item={own.mapTaskRwd} x={W - 88} y={-20} size={82} preview={false} />
      </Tappable>
      <CandyButton
        name="claim"
        ref={own.mapTaskGet}
        x={CLAIM.x}
        y={-8}
        size={CLAIM.size}
        paint="green"
        mark=""
        markSprite={own.prize}
        text="COMMON_GET_RWD"
        click={click}
      >
        <Pulse swell={1.05} seconds={2} />
      </CandyButton>
      <Hand ref={own.barrierTaskFinger} x={W - 44} y={H / 2} active={false} />
    </Box>
  );
}
