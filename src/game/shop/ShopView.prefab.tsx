/** One page to scroll through, under a top bar of its own. */
import { BlockInput, type Children, Fill, Label, Node, partsOf, prefab, type Ref, ref, refs, Widget } from '#engine';
import {
  At,
  BalancePill,
  Blocker,
  Box,
  CloseButton,
  color,
  Flat,
  Icon,
  Page,
  Paper,
  Picture,
  Ribbon,
  ruleColumn,
  Scroll,
  TapAnywhere,
  Tappable,
  Text,
  Title,
  Tooltip,
  Top,
  Veil,
} from '#game/common/widgets';
import { BasicCard, GiftCard, HeroicCard, ShutWishCard, WishCard } from './page/cards';
import { DrawCost } from './page/DrawCost';
import { DrawProgress } from './page/DrawProgress';
import { FreeClaim } from './page/FreeClaim';
import { LuckyJar } from './page/LuckyMeter';
import { ShopView } from './ShopView';

export const bundles = ['dealing', 'icons-cells', 'icons-goods', 'icons-stock'];

/** The upper and lower margin of the scrolling part, and the length of its content. */
const VIEW = { top: 142, bottom: 118, length: 1462 };
const HOLDINGS = ['gold', 'diamond', 'legendScroll', 'jewel'];
const LUCK_RULES = ['HERO_BUFF_523', 'HERO_BUFF_524', 'HERO_BUFF_525', 'HERO_BUFF_526'];

/** A heading over its boxes. */
const Section = ({ node, y, text, children }: { node: Ref<Node>; y: number; text: string; children: Children }) => (
  <At ref={node}>
    <Title text={text} x={28} y={y} size={36} anchor="start" />
    {children}
  </At>
);

export default prefab(() => {
  const view = partsOf(ShopView);
  const rulesTitle = ref(Label);
  const [addBtnArr, sections, giftLabs] = [refs(Node, 4), refs(Node, 3), refs(Label, 3)];
  const [claims, progresses, costs] = [refs(FreeClaim, 4), refs(DrawProgress, 3), refs(DrawCost, 4)];

  const list = (
    <Scroll
      name="boxes"
      scroll={view.scrollView}
      length={VIEW.length}
      y={VIEW.top}
      w={750}
      h={1334 - VIEW.top - VIEW.bottom}
      stretch={{ top: VIEW.top, bottom: VIEW.bottom }}
    >
      <Section node={sections[0]} y={32} text="SHOP_WELFARE">
        {giftLabs.map((amount, i) => (
          <GiftCard index={i} amount={amount} claim={claims[i]} x={24 + i * 238} y={58} />
        ))}
      </Section>
      <Section node={sections[1]} y={324} text="HERO_XINXI_28">
        <BasicCard claim={claims[3]} progress={progresses[0]} x={24} y={348} />
        <HeroicCard progress={progresses[1]} costs={costs.slice(0, 2)} one={view.btnHeroBoxOne} x={24} y={566} />
      </Section>
      <Section node={sections[2]} y={1006} text="HERO_BUFF_457">
        <WishCard
          ref={view.artifactUnlockNode}
          progress={progresses[2]}
          costs={costs.slice(2)}
          one={view.btnArtBoxOne}
          x={24}
          y={1030}
        >
          <LuckyJar
            name="LuckNode"
            meter={view.meter}
            rulesTitle={rulesTitle}
            x={486}
            y={22}
            click={[ShopView, 'onClickBtnLucky']}
          />
        </WishCard>
        <ShutWishCard
          ref={view.artifactLockNode}
          lock={view.artifactLockLab}
          guarantee={view.artifactLockCntLab}
          x={24}
          y={1030}
        />
      </Section>
    </Scroll>
  );

  const holdings = HOLDINGS.map((type, i) => (
    <BalancePill goods={type} x={18 + i * 180} y={70}>
      <Tappable name="plus" ref={addBtnArr[i]} x={132} w={48} h={56} click={[ShopView, 'onClickTopAdd']}>
        <Icon path="images/kit/plus" x={26} y={28} size={36} />
      </Tappable>
    </BalancePill>
  ));

  const luckRules = (
    <Box name="luckRules" ref={view.LuckInfoNode} x={95} y={450} w={560} h={440}>
      <BlockInput />
      <Picture path="images/shop/duck" x={174} y={-143} w={213} h={137} />
      <Paper w={560} h={440} />
      <Ribbon x={20} y={-38} label={rulesTitle} />
      <Box x={18} y={48} w={540} h={360}>
        {ruleColumn(LUCK_RULES, 360, { x: 58, w: 440 })}
      </Box>
      <CloseButton x={504} y={-26} click={[ShopView, 'onClickBtnLuckyClose']} />
    </Box>
  );

  return (
    <Page name="ShopView">
      <ShopView
        parts={view}
        addBtnArr={addBtnArr}
        sections={sections}
        giftLabs={giftLabs}
        claims={claims}
        progresses={progresses}
        costs={costs}
      />
      <Blocker>
        <Fill color="#7d5cb8" />
      </Blocker>
      {list}
      <Top ref={view.topNode}>
        <Flat y={-100} w={750} h={VIEW.top + 100} radius={0} paint="#4b2f86" />
        <Flat y={VIEW.top - 7} w={750} h={7} radius={0} paint="#3b2360" />
        <Flat y={VIEW.top - 2} w={750} h={5} radius={0} paint={color.ink} />
        {holdings}
      </Top>
      <At name="help" ref={view.helpNode}>
        <Widget all={0} />
        <TapAnywhere click={[ShopView, 'onClickCloseTip']} />
        <At ref={view.helpBubble}>
          <Tooltip x={-341} y={-72} w={600} h={118} point={36}>
            <Text name="helpTip" label={view.helpTip} x={28} y={32} size={25} max={544} paint={color.paper} strong />
            <Text text="HERO_BUFF_235" x={28} y={66} size={25} max={544} paint="#e3cfe8" />
          </Tooltip>
        </At>
      </At>
      <Veil name="luckVeil" ref={view.luckVeil} click={[ShopView, 'onClickBtnLuckyClose']} />
      {luckRules}
    </Page>
  );
});
