/** The offers' pages between two arrows. */
import { partsOf, prefab } from '#engine';
import { At, Box, Page, Pages, RoundButton, TapToClose, Veil } from '#game/common/widgets';
import { BaseContent } from '#game/module/BaseContent';
import { Gift1View } from './Gift1View';
import { GIFT_PAGE, GiftPage } from './gift/GiftPage';

export const bundles = ['icons-cells', 'icons-goods'];

export default prefab(() => {
  const view = partsOf(Gift1View);
  const template = <GiftPage />;
  template.y = 0;
  return (
    <Page name="Gift1View">
      <Gift1View parts={view} />
      <Veil click={[Gift1View, 'onClickClose']} />
      <At active={false}>{template}</At>
      <Box name="effectNode" y={80} {...GIFT_PAGE}>
        <Pages pages={view.pages} dots={view.dots} {...GIFT_PAGE} turned={[Gift1View, 'showArrows']}>
          <BaseContent ref={view.offers} item={template} />
        </Pages>
        <RoundButton
          name="left"
          ref={view.leftArrow}
          mark="arrowLeft"
          x={4}
          y={400}
          click={[Gift1View, 'onClickArrow', '-1']}
        />
        <RoundButton
          name="right"
          ref={view.rightArrow}
          mark="arrowRight"
          x={662}
          y={400}
          click={[Gift1View, 'onClickArrow', '1']}
        />
      </Box>
      <TapToClose y={1250} text="COMMON_CLICK_CLOSE_3" />
    </Page>
  );
});
