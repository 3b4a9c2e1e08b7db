/** The anvil in the middle, the orders on the left, everything else around the edge. */

import { Node, prefab, ref, refs } from '#engine';
import { CommonRewardItem, Goods } from '#game/common/cells';
import {
  BelowNotch,
  Blocker,
  CandyButton,
  Icon,
  Line,
  Page,
  Plate,
  Pulse,
  RoundButton,
  Tappable,
  Title,
  Top,
} from '#game/common/widgets';
import { ViewType } from '#game/module/ViewType';
import { BlacksmithView } from './BlacksmithView';
import { Anvil, AnvilPart } from './workshop/Anvil';
import { BlacksmithOrderNode, OrderTracker } from './workshop/BlacksmithOrderNode';
import { Counters, CountersPart } from './workshop/Counters';
import { Doors, DoorsPart, opening } from './workshop/Doors';
import { RunningBadge, RunningBadgePart } from './workshop/RunningBadge';

export const bundles = ['icons-cells', 'icons-modes', 'icons-stock', 'icons-rare-goods'];

export default prefab(() => {
  const [hint, autoBtn, autoLock] = refs(Node, 3);
  const [anvil, counters, tracker, doors] = [ref(Anvil), ref(Counters), ref(BlacksmithOrderNode), ref(Doors)];
  const [material, badge] = [ref(CommonRewardItem), ref(RunningBadge)];
  return (
    <Page name="BlacksmithView">
      <BlacksmithView {...{ anvil, counters, tracker, doors, material, hint, autoBtn, autoLock, badge }} />
      <Blocker />
      <AnvilPart
        anvil={anvil}
        onAnvil={[BlacksmithView, 'onClickBtnForging']}
        onWare={[BlacksmithView, 'onClickEquip']}
      />
      <Plate name="hint" ref={hint} x={362} y={1084} h={64} padding={20} alpha={0.8}>
        <Line gap={8}>
          <Pulse fadeTo={100} seconds={1.2} />
          <Icon icon="finger" size={56} />
          <Title text="TJP_17" y={-2} size={38} paint="#ffe48a" max={290} />
        </Line>
      </Plate>
      <Tappable name="material" x={24} y={1022} w={112} h={112} click={opening(ViewType.BlacksmithMaterialView)}>
        <Goods item={material} size={112} preview={false} />
        <RoundButton mark="auto" x={82} y={-12} size={46} />
      </Tappable>
      <DoorsPart doors={doors} />
      <CandyButton
        name="auto"
        ref={autoBtn}
        text="TJP_130"
        mark="autoForge"
        paint="blue"
        x={566}
        y={1046}
        size={[168, 78]}
        click={[BlacksmithView, 'onClickAuto']}
      >
        <Icon name="lock" ref={autoLock} icon="lock" x={156} y={8} size={50} />
      </CandyButton>
      <RunningBadgePart badge={badge} x={168} y={1046} stop={[BlacksmithView, 'onClickAutoClose']} />
      <Top>
        <BelowNotch />
        <OrderTracker tracker={tracker} y={196} details={opening(ViewType.BlacksmithOrderView)} />
        <RoundButton name="back" mark="back" x={20} y={60} size={76} click={[BlacksmithView, 'onClickClose']} />
        <CountersPart counters={counters} />
      </Top>
    </Page>
  );
});
