/** Scrap, its sad story and its price. */

import { prefab } from '#engine';
import { BalancedText, GainButton, Page, Paper, Title } from '#game/common/widgets';
import { BlacksmithResult2View } from './BlacksmithResult2View';
import { FreshWareStage, freshWareRefs } from './parts/FreshWare';

export default prefab(() => {
  const shared = freshWareRefs();
  return (
    <Page name="BlacksmithResult2View">
      <BlacksmithResult2View {...shared} />
      <FreshWareStage of={shared} />
      <Title name="wareName" label={shared.title} x={375} y={600} size={48} max={660} />
      <Paper x={90} y={660} w={570} h={170} />
      <BalancedText label={shared.describe} x={375} y={738} w={480} h={110} size={29} />
      <GainButton
        name="sell"
        text="TJP_78"
        x={215}
        y={1104}
        size={[320, 124]}
        mark=""
        markSprite={shared.coin}
        amount={{ label: shared.price }}
        click={[BlacksmithResult2View, 'onClickSale']}
        main
      />
    </Page>
  );
});
