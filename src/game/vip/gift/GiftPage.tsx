/** What the page of one offer looks like. */
import { Label, partsOf, type Ref, refs } from '#engine';
import {
  At,
  BalancedText,
  Box,
  CandyButton,
  Cells,
  Choice,
  color,
  Figure,
  HStack,
  Icon,
  Paper,
  Plate,
  Ribbon,
  Slab,
  Tappable,
  Text,
  Title,
  Well,
} from '#game/common/widgets';
import { Showcase } from '../Showcase';
import { Gift1Item, TIER_ROW } from './Gift1Item';
import { PackRewardCell } from './PackReward';

export const GIFT_PAGE = { w: 750, h: 948 };
const SHEET = { x: 60, y: 56, w: 630, h: 794 + TIER_ROW };
const TIER = { w: 176, h: 66 };

export function GiftPage() {
  const parts = partsOf(Gift1Item);
  const [tiers, tierPrices] = [refs(Choice, 3), refs(Label, 3)];
  const middle = SHEET.w / 2;
  return (
    <Box name="offer" {...GIFT_PAGE}>
      <Gift1Item parts={parts} tiers={tiers} tierPrices={tierPrices} />
      <Paper ref={parts.paper} {...SHEET} />
      <At x={SHEET.x} y={SHEET.y}>
        <Showcase x={30} y={34} w={SHEET.w - 60} h={254} paint="#5fb4f0">
          <Icon path="images/vip/present" x={128} y={166} size={128} />
          <Figure who="pail" x={274} y={232} scale={0.66} />
        </Showcase>
        <Ribbon x={middle - 250} y={-40} w={500} paint="red" text="GIFT_TIPS1" art="images/lettered/GIFT_TIPS1" />
        <Plate
          x={SHEET.w - 52}
          y={250}
          h={48}
          anchor="end"
          look={{ paint: color.paper, radius: 20, cutY: 5, width: 4.5 }}
        >
          <Text text="HERO_BUFF_608" y={-2} size={22} anchor="middle" max={160} strong />
        </Plate>
        <BalancedText name="description" label={parts.description} x={middle} y={350} w={540} h={100} size={26} />
        <HStack x={middle} y={430} gap={7}>
          <Icon icon="clock" size={34} />
          <Text name="time" label={parts.time} size={24} paint={color.muted} strong />
        </HStack>
        <HStack ref={parts.tierRow} x={middle} y={470 + TIER.h / 2} gap={12}>
          {tiers.map((choice, index) => (
            <Tier number={index + 1} choice={choice} price={tierPrices[index]} />
          ))}
        </HStack>
        <At ref={parts.lower} y={474 + TIER_ROW}>
          <Well x={22} w={SHEET.w - 44} h={142} />
          <Cells
            name="rewards"
            cells={parts.rewards}
            item={<PackRewardCell />}
            x={middle}
            y={72}
            gap={10}
            max={SHEET.w - 68}
          />
          <CandyButton
            name="buy"
            label={parts.price}
            x={middle - 180}
            y={162}
            size={[360, 108]}
            click={[Gift1Item, 'onClickBuy']}
            main
          />
        </At>
      </At>
    </Box>
  );
}

function Tier({ number, choice, price }: { number: number; choice: Ref<Choice>; price: Ref<Label> }) {
  const own = partsOf(Choice);
  const slab = { x: 2.5, y: 2.5, w: TIER.w - 5, h: TIER.h - 5, cutY: 6 };
  return (
    <Tappable name={`tier${number}`} y={-TIER.h / 2} {...TIER} click={[Gift1Item, 'onClickPriceBtns', String(number)]}>
      <Slab ref={own.off} {...slab} paint="#fffaf0" width={3.5} ink="#9c7350" deep={color.paperDeep} />
      <Slab ref={own.on} {...slab} paint="#ffe08a" deep="#e8a93a">
        <Icon icon="check" x={TIER.w - 14} y={8} size={42} />
      </Slab>
      <Title label={price} x={TIER.w / 2} y={30} size={30} paint={color.ink} edge={0} drop={0} max={124} />
      <Choice ref={choice} parts={own} />
    </Tappable>
  );
}
