/** What the level-up row looks like, in the page's coordinates. */
import { Button, partsOf, type Ref } from '#engine';
import { At, CandyButton, Halo, HStack, Icon, Plate, RollingNumber, Title } from '#game/common/widgets';
import { LongTouch } from '#game/module/LongTouch';
import { Cost, LevelUpRow } from './LevelUpRow';

/** Enough for ten digits of each of the two amounts. */
const AMOUNT_WIDTH = 124;
/** The time between two levels while the button is held. It is longer than any tap, so that no tap buys two. */
const REPEAT_SECONDS = 0.32;
const BUTTON = { x: 210, y: 1056, w: 330, h: 110 };

function CostLine({ name, mark, cost }: { name: string; mark: string; cost: Ref<Cost> }) {
  const own = partsOf(Cost);
  return (
    <HStack name={name}>
      <Cost ref={cost} parts={own} />
      <Icon icon={mark} size={40} />
      <Title name="owned" label={own.owned} size={23} max={AMOUNT_WIDTH} drop={0}>
        <RollingNumber ref={own.rolling} format={String} />
      </Title>
      <Title name="price" label={own.price} size={23} max={AMOUNT_WIDTH} drop={0} />
    </HStack>
  );
}

export function LevelUpControls({ row }: { row: Ref<LevelUpRow> }) {
  const own = partsOf(LevelUpRow);
  const { x, y, w, h } = BUTTON;
  return (
    <At>
      <LevelUpRow ref={row} parts={own} />
      <Plate name="costs" ref={own.costs} x={375} y={1010} h={44} minWidth={420} padding={28}>
        <HStack gap={44}>
          <CostLine name="goldCost" mark="gold" cost={own.gold} />
          <CostLine name="expCost" mark="experience" cost={own.exp} />
        </HStack>
      </Plate>
      <CandyButton
        name="levelUp"
        x={x}
        y={y}
        size={[w, h]}
        mark="rise"
        markSprite={own.mark}
        label={own.caption}
        candy={own.candy}
        dot={own.LevelUpDot}
      >
        <Halo ref={own.glow} w={w} h={h} zIndex={-1} />
        <Button transition="none" isForSeries />
        <LongTouch ref={own.lvUpBtn} touchInterval={REPEAT_SECONDS} longTouchEvents={[[LevelUpRow, 'onClickLvUp']]} />
      </CandyButton>
      <CandyButton
        name="lvUpBtnGuide"
        ref={own.lvUpBtnGuide}
        x={x}
        y={y}
        size={[w, h]}
        mark="rise"
        text="COMMON_LV_UP"
        click={[LevelUpRow, 'onClickLvUp']}
        main
      >
        <Halo w={w} h={h} zIndex={-1} />
      </CandyButton>
    </At>
  );
}
