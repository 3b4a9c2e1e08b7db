/** The map of the burrow, between the player's balances above and the queues below. */
import { BlockInput, Fill, Node, partsOf, prefab, refs } from '#engine';
import {
  AboveHomeBar,
  At,
  Balances,
  BelowNotch,
  Blocker,
  Bottom,
  CandyButton,
  color,
  Deck,
  Entry,
  Figure,
  Flat,
  HStack,
  Icon,
  Page,
  Picture,
  PriceTag,
  Ribbon,
  RoundButton,
  Scroll,
  Title,
  Top,
  Veil,
} from '#game/common/widgets';
import { MAP_SIZE } from './layouts';
import { Bobbing, RunningDots } from './looks';
import { MineView } from './MineView';
import { QueueSlot, QueueSlotPart } from './QueueSlot';
import { StaminaMeterPart } from './StaminaMeter';

const HOOD = 168;
const FOOT = { top: 1020, queues: 1042, buttons: 1176 };

export const bundles = ['icons-cells', 'icons-goods', 'icons-stock', 'heads-foes'];

export default prefab(() => {
  const view = partsOf(MineView);
  const [queneNodeArr, doors] = [refs(QueueSlot, 3), refs(Node, 2)];
  return (
    <Page name="MineView">
      <MineView parts={view} queneNodeArr={queneNodeArr} doors={doors} />
      <Blocker>
        <Fill color="#d3bbb6" />
      </Blocker>
      <Scroll
        name="burrow"
        scroll={view.mapScroll}
        w={MAP_SIZE.w}
        h={FOOT.top}
        length={MAP_SIZE.h}
        stretch={{ top: 0, bottom: 1334 - FOOT.top }}
        fitsEdges
      />
      <At x={375}>
        {doors.map((door, index) => (
          <At ref={door} scaleX={index ? -1 : 1}>
            <Picture path="images/mine/door" x={-380} y={-190} w={420} h={1500} />
          </At>
        ))}
      </At>
      <Top>
        <BelowNotch />
        <Picture path="images/mine/hood" x={-5} y={HOOD - 40} w={760} h={56} />
        <Flat x={-5} y={-100} w={760} h={HOOD + 70} paint={color.plum} radius={0}>
          <BlockInput />
        </Flat>
        <RoundButton name="back" mark="back" x={20} y={60} size={76} click={[MineView, 'onClickClose']} />
        <StaminaMeterPart meter={view.stamina} more={[MineView, 'onClickEnergyAdd']} />
        <Balances of={['gold', 'diamond']} />
      </Top>
      <Bottom>
        <AboveHomeBar />
        <Flat x={-5} y={1330} w={760} h={100} paint={color.plum} radius={0} />
        <Deck y={FOOT.top} />
        {queneNodeArr.map((slot, index) => (
          <QueueSlotPart
            slot={slot}
            number={index + 1}
            x={24 + index * 238}
            y={FOOT.queues}
            click={[MineView, 'onClickQueue', String(index + 1)]}
          />
        ))}
        <Entry
          name="log"
          mark="records"
          text="MINING_TIPS48"
          x={56}
          y={FOOT.buttons + 10}
          max={150}
          dot={view.messRed}
          click={[MineView, 'onClickDefence']}
        />
        <CandyButton
          name="scout"
          mark="search"
          text="MINING_TIPS11"
          x={205}
          y={FOOT.buttons}
          size={[340, 112]}
          click={[MineView, 'onClickSearch']}
          main
        />
        <PriceTag
          ref={view.refreshNode}
          x={644}
          y={FOOT.buttons + 54}
          mark="gold"
          label={view.refreshLab}
          h={46}
          max={100}
        />
      </Bottom>
      <Page name="scouting" ref={view.searchNode} active={false}>
        <Veil alpha={0.66} />
        <Figure who="meg" animation="walk" x={375} y={640} scale={1.1} />
        <Icon icon="search" x={520} y={470} size={150} turn={12}>
          <Bobbing />
        </Icon>
        <Ribbon x={115} y={620} h={104} paint="yellow">
          <HStack x={260} y={47} gap={2}>
            <Title text="MINING_TIPS15" size={54} max={290} />
            <At width={50}>
              <Title x={-25} size={54} anchor="start">
                <RunningDots />
              </Title>
            </At>
          </HStack>
        </Ribbon>
      </Page>
    </Page>
  );
});
