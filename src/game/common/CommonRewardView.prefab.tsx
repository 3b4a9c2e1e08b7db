/** Rewards in a grid under a ribbon. */
import { partsOf, prefab } from '#engine';
import { CommonRewardView } from './CommonRewardView';
import { RewardCell } from './cells';
import {
  At,
  Blocker,
  Box,
  Burst,
  CandyButton,
  Cells,
  Confetti,
  color,
  Icon,
  Page,
  Pulse,
  Ribbon,
  Scroll,
  Slab,
  Sparks,
  TapAnywhere,
  TapToClose,
} from './widgets';

const CELL = { size: 134, gap: 23.5 };

export const bundles = ['dialogs', 'kit-banners', 'icons-cells', 'icons-goods'];

/** The page of a reward popup, which `RewardView` shares. */
export const rewardPage = (Screen: typeof CommonRewardView) =>
  prefab(() => {
    const view = partsOf(Screen);
    const close = [Screen, 'onClickClose'] as const;
    return (
      <Page name={Screen.name}>
        <Screen parts={view} />
        <Blocker />
        <Burst name="veil" paint="#6a45b0" y={600} />
        <Confetti y={-190} h={1170} count={42} />
        <Ribbon x={45} y={104} w={660} h={132} paint="yellow" text="COMMON_CONGRA" />
        <TapAnywhere click={close} />
        <Box ref={view.shortPage} w={750} h={1334}>
          <At ref={view.chest} x={375}>
            <Icon path="images/dialogs/chest" size={410}>
              <Pulse swell={1.03} seconds={2} />
            </Icon>
          </At>
          <Sparks
            ref={view.sparks}
            places={[
              [86, 460, 22],
              [664, 450, 26],
              [240, 400, 16],
              [520, 420, 18],
              [112, 780, 18],
              [640, 760, 22],
            ]}
          />
          <TapToClose />
        </Box>
        <At ref={view.longPage} active={false}>
          <Slab x={44} y={290} w={662} h={752} radius={36} paint="#4b2f86" width={6} ink={color.dusk} />
          <Scroll scroll={view.scroll} x={47} y={293} w={656} h={746} radius={30} />
          <CandyButton name="confirm" x={185} y={1116} size="large" text="COMMON_CONFIRM" click={close} main />
        </At>
        <Cells
          name="goodsList"
          cells={view.layout}
          x={375}
          w={CELL.size * 4 + CELL.gap * 3}
          gap={CELL.gap}
          item={<RewardCell size={CELL.size} />}
        />
      </Page>
    );
  });

export default rewardPage(CommonRewardView);
