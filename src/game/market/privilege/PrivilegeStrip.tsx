/** The strip at the top of the market: the privilege level, a button to its screen, and how points are earned. */
import { BlockInput, Component, easing, type Node, partsOf, tween } from '#engine';
import {
  At,
  Bar,
  Box,
  CandyButton,
  CloseButton,
  color,
  HStack,
  Icon,
  LevelTag,
  Paper,
  Paragraph,
  type Placed,
  Slab,
  Tappable,
  Text,
} from '#game/common/widgets';
import { playClickSound } from '#game/module/clickSound';
import { actTip } from '#game/module/effects/motions';
import { LayerType } from '#game/module/LayerType';
import { UIView } from '#game/module/UIView';
import { ViewType } from '#game/module/ViewType';
import { PrivilegeProgress } from './PrivilegeProgress';

const STRIP = { x: 24, y: 148, w: 702, h: 110 };
const DROP = 260;

export class MarketPrivilegeNode extends Component {
  /** The part that drops in when the market opens, down to y = 0. */
  drop!: Node;
  emblem!: Node;
  facts!: Node;
  help!: Node;

  override onEnable() {
    const { drop, emblem, facts } = this;
    for (const part of [drop, emblem, facts]) part.stopTweens();
    tween(Object.assign(drop, { y: DROP }))
      .to(0.3, { y: 0 }, easing.expoInOut)
      .start();
    tween(Object.assign(facts, { opacity: 0 }))
      .delay(0.3)
      .to(0.3, { opacity: 255 }, easing.sineInOut)
      .start();
    tween(Object.assign(emblem, { scale: 0 }))
      .delay(0.5)
      .to(0.3, { scale: 1 }, easing.elasticOut)
      .start();
  }

  onClickBtnShow() {
    playClickSound();
    UIView._ins.showView(ViewType.MarketPrivilegeView, LayerType.uiLayer);
  }

  onClickBtnInfo() {
    playClickSound();
    actTip(this.help);
  }

  onClickBtnCloseInfo() {
    playClickSound();
    this.help.active = false;
  }
}

/**
 * Placed in the page's coordinates. Its help box hangs below it and covers what is there, so put the strip after that.
 */
export function PrivilegeStrip(at: Placed) {
  const progress = partsOf(PrivilegeProgress);
  const strip = partsOf(MarketPrivilegeNode);
  return (
    <At name="privilege" {...at}>
      <MarketPrivilegeNode parts={strip} />
      <PrivilegeProgress parts={progress} />
      <At ref={strip.drop}>
        <Box {...STRIP}>
          <Slab x={3} y={3} w={STRIP.w - 6} h={104} radius={32} paint="#4a2b78" cutY={7} />
          <Icon ref={strip.emblem} icon="crownCushion" x={56} y={50} size={82} />
          <At ref={strip.facts}>
            <LevelTag label={progress.level} x={56} y={72} size={25} anchor="middle" />
            <HStack x={116} y={28} anchor="start">
              <Text text="HERO_BUFF_224" size={25} paint={color.paper} max={320} strong />
              <Tappable name="privilegeHelp" y={-28} w={56} h={56} click={[MarketPrivilegeNode, 'onClickBtnInfo']}>
                <Icon icon="help" x={28} y={28} size={40} />
              </Tappable>
            </HStack>
            <Bar bar={progress.bar} label={progress.score} x={114} y={48} w={386} h={26} paint="yellow" />
            <Text label={progress.goal} x={116} y={88} size={21} paint="#f0e4ff" max={390} rich />
            <CandyButton
              name="showPrivilege"
              dot={progress.dot}
              x={520}
              y={18}
              size={[166, 72]}
              paint="blue"
              text="HERO_BUFF_225"
              click={[MarketPrivilegeNode, 'onClickBtnShow']}
            />
          </At>
        </Box>
      </At>
      <Paper name="sources" ref={strip.help} x={98} y={252} w={560} h={176} active={false}>
        <BlockInput />
        <Paragraph text="HERO_BUFF_203" x={34} y={48} w={480} h={116} rich />
        <CloseButton
          name="closeSources"
          x={506}
          y={-18}
          size={64}
          click={[MarketPrivilegeNode, 'onClickBtnCloseInfo']}
        />
      </Paper>
    </At>
  );
}
