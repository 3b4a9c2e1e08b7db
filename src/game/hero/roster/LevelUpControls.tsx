/** What the level-up row looks like, in the measures of the page. */
import { Button, Label, Node, type Ref, ref, refs, Sprite } from '#engine';
import { At, Candy, CandyButton, Halo, Icon, Line, Plate, RollingNumber, Title } from '#game/common/widgets';
import { LongTouch } from '#game/module/LongTouch';
import { Cost, LevelUpRow } from './LevelUpRow';

/** Ten digits of each amount fit beside each other. */
const AMOUNT_WIDTH = 124;
/** While held, a level each: longer than any tap lasts, for a tap must never buy two. */
const REPEAT_SECONDS = 0.32;
const BUTTON = { x: 210, y: 1056, w: 330, h: 110 };

function CostLine({ name, mark, cost }: { name: string; mark: string; cost: Ref<Cost> }) {
  const [owned, price, rolling] = [ref(Label), ref(Label), ref(RollingNumber)];
  return (
    <Line name={name}>
      <Cost ref={cost} {...{ owned, price, rolling }} />
      <Icon icon={mark} size={40} />
      <Title name="owned" label={owned} size={23} max={AMOUNT_WIDTH} drop={0}>
        <RollingNumber ref={rolling} format={String} />
      </Title>
      <Title name="price" label={price} size={23} max={AMOUNT_WIDTH} drop={0} />
    </Line>
  );
}

export function LevelUpControls({ row }: { row: Ref<LevelUpRow> }) {
  const [costs, glow, LevelUpDot, lvUpBtnGuide] = refs(Node, 4);
  const [gold, exp] = refs(Cost, 2);
  const [mark, lvUpBtn, candy, caption] = [ref(Sprite), ref(LongTouch), ref(Candy), ref(Label)];
  const { x, y, w, h } = BUTTON;
  return (
    <At>
      <LevelUpRow ref={row} {...{ costs, mark, glow, LevelUpDot, gold, exp, lvUpBtn, lvUpBtnGuide, candy, caption }} />
      <Plate name="costs" ref={costs} x={375} y={1010} h={44} minWidth={420} padding={28}>
        <Line gap={44}>
          <CostLine name="goldCost" mark="gold" cost={gold} />
          <CostLine name="expCost" mark="experience" cost={exp} />
        </Line>
      </Plate>
      <Halo ref={glow} {...BUTTON} />
      <CandyButton
        name="levelUp"
        x={x}
        y={y}
        size={[w, h]}
        mark="rise"
        markSprite={mark}
        label={caption}
        candy={candy}
        dot={LevelUpDot}
      >
        <Button transition="none" />
        <LongTouch
          ref={lvUpBtn}
          touchInterval={REPEAT_SECONDS}
          beginScale={1}
          longTouchEvents={[[LevelUpRow, 'onClickLvUp']]}
        />
      </CandyButton>
      <CandyButton
        name="lvUpBtnGuide"
        ref={lvUpBtnGuide}
        x={x}
        y={y}
        size={[w, h]}
        mark="rise"
        text="COMMON_LV_UP"
        click={[LevelUpRow, 'onClickLvUp']}
        main
      />
    </At>
  );
}
