/** The anvil in the middle, the orders on the left, everything else around the edge. */

import { partsOf, prefab } from '#engine';
import { Goods } from '#game/common/cells';
import {
  BelowNotch,
  Blocker,
  CandyButton,
  HStack,
  Icon,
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
import { AnvilPart } from './workshop/Anvil';
import { OrderTracker } from './workshop/BlacksmithOrderNode';
import { CountersPart } from './workshop/Counters';
import { DoorsPart, opening } from './workshop/Doors';
import { RunningBadgePart } from './workshop/RunningBadge';

export const bundles = ['icons-cells', 'icons-modes', 'icons-stock', 'icons-rare-goods'];

export default prefab(() => {
  const view = partsOf(BlacksmithView);
  return (
    <Page name="BlacksmithView">
      <BlacksmithView parts={view} />
      <Blocker />
      <AnvilPart
        anvil={view.anvil}
        onAnvil={[BlacksmithView, 'onClickBtnForging']}
        onWare={[BlacksmithView, 'onClickEquip']}
      />
      <Plate name="hint" ref={view.hint} x={362} y={1084} h={64} padding={20} alpha={0.8}>
        <HStack gap={8}>
          <Pulse fadeTo={100} seconds={1.2} />
          <Icon icon="finger" size={56} />
          <Title text="TJP_17" y={-2} size={38} paint="#ffe48a" max={290} />
        </HStack>
      </Plate>
      <Tappable name="material" x={24} y={1022} w={112} h={112} click={opening(ViewType.BlacksmithMaterialView)}>
        <Goods item={view.material} size={112} preview={false} />
        <RoundButton mark="auto" x={82} y={-12} size={46} />
      </Tappable>
      <DoorsPart doors={view.doors} />
      <CandyButton
        name="auto"
        ref={view.autoBtn}
        text="TJP_130"
        mark="autoForge"
        paint="blue"
        x={566}
        y={1046}
        size={[168, 78]}
        click={[BlacksmithView, 'onClickAuto']}
      >
        <Icon name="lock" ref={view.autoLock} icon="lock" x={156} y={8} size={50} />
      </CandyButton>
      <RunningBadgePart badge={view.badge} x={168} y={1046} stop={[BlacksmithView, 'onClickAutoClose']} />
      <Top>
        <BelowNotch />
        <OrderTracker tracker={view.tracker} y={196} details={opening(ViewType.BlacksmithOrderView)} />
        <RoundButton name="back" mark="back" x={20} y={60} size={76} click={[BlacksmithView, 'onClickClose']} />
        <CountersPart counters={view.counters} />
      </Top>
    </Page>
  );
});
