/** The ware in its light, a sheet that tells of it, and a button for each use that it has. */

import { Label, Node, partsOf, prefab, refs } from '#engine';
import {
  At,
  Backing,
  BalancedText,
  CandyButton,
  CloseButton,
  color,
  Flat,
  GainButton,
  HStack,
  Icon,
  Page,
  Ribbon,
  Text,
  Title,
} from '#game/common/widgets';
import { WareUse } from '#game/data/tables';
import { BlacksmithResultView } from './BlacksmithResultView';
import { FreshWareStage, freshWareRefs } from './parts/FreshWare';

export const bundles = ['kit-banners'];

const SHEET = { w: 630, middle: 315 };

export default prefab(() => {
  const shared = freshWareRefs();
  const view = partsOf(BlacksmithResultView);
  const [lines, uses] = [refs(Label, 2), refs(Node, 3)];
  return (
    <Page name="BlacksmithResultView">
      <BlacksmithResultView {...shared} parts={view} lines={lines} uses={uses} />
      <FreshWareStage of={shared} cheers />
      <Ribbon x={95} y={76} w={560} h={112} paint="yellow" text="COMMON_CONGRA" />
      <At ref={view.middle} x={375} y={760}>
        <HStack y={-168} gap={10}>
          <Icon sprite={view.kindIcon} size={70} />
          <Title name="wareName" label={shared.title} size={44} max={560} />
        </HStack>
        <At ref={view.sheet} y={-120} width={SHEET.w} anchorY={1}>
          <Backing path="images/kit/paper" />
        </At>
        <At x={-SHEET.middle} y={-120}>
          <Text label={view.kind} x={SHEET.middle} y={46} size={25} anchor="middle" paint={color.muted} strong />
          <BalancedText label={shared.describe} x={SHEET.middle} y={100} w={550} h={70} size={26} />
          <Text
            ref={view.noBonus}
            text="TJP_80"
            x={SHEET.middle}
            y={172}
            size={30}
            anchor="middle"
            paint={color.muted}
            strong
          />
          <At ref={view.bonus}>
            <HStack x={SHEET.middle} y={168} gap={6}>
              <Icon icon="hammer" size={44} />
              <Title name="strength" label={view.strength} size={32} max={500} />
            </HStack>
            <Flat x={32} y={210} w={SHEET.w - 64} h={160} paint="#f6e3b8" />
            {lines.map((line, i) => (
              <Text label={line} x={74} y={260 + i * 60} size={32} max={480} strong />
            ))}
          </At>
        </At>
      </At>
      <Icon name="seal" ref={view.seal} path="images/blacksmith/seal" x={604} y={446} size={144} turn={10}>
        <Title label={view.sealText} size={27} max={100} />
      </Icon>
      <HStack ref={view.bottom} x={375} y={1170} gap={12}>
        <GainButton
          name="sell"
          ref={uses[WareUse.Sell]}
          text="TJP_78"
          y={-58}
          size={[206, 116]}
          mark=""
          markSprite={shared.coin}
          amount={{ label: shared.price }}
          click={[BlacksmithResultView, 'onClickSale']}
        />
        <CandyButton
          name="deliver"
          ref={uses[WareUse.Deliver]}
          text="TJP_90"
          paint="blue"
          y={-58}
          size={[270, 116]}
          click={[BlacksmithResultView, 'onClickOrder']}
        />
        <CandyButton
          name="stock"
          ref={uses[WareUse.Stock]}
          text="TJP_79"
          y={-58}
          size={[214, 116]}
          click={[BlacksmithResultView, 'onClickStock']}
        />
      </HStack>
      <CloseButton x={656} y={196} click={[BlacksmithResultView, 'onClickClose']} />
    </Page>
  );
});
