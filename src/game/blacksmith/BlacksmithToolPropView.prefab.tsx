/** Two lists of attributes, one with their values and one with their meanings, and the button that switches them. */

import { partsOf, prefab, refs } from '#engine';
import { Dialog, List, Page, RoundButton, TapToClose } from '#game/common/widgets';
import { BaseList } from '#game/module/BaseList';
import { BlacksmithToolPropView } from './BlacksmithToolPropView';
import { type PropEntry, PropRow } from './tools/BlacksmithPropItem';

const HEIGHT = 770;

export default prefab(() => {
  const view = partsOf(BlacksmithToolPropView);
  const lists = refs(BaseList<PropEntry>, 2);
  const window = { x: 28, y: 72, w: 574, h: 624, spacing: 0 };
  return (
    <Page name="BlacksmithToolPropView">
      <BlacksmithToolPropView parts={view} lists={lists} />
      <Dialog w={630} h={HEIGHT} titleLabel={view.title} anywhere={[BlacksmithToolPropView, 'onClickClose']}>
        <List list={lists[0]} item={<PropRow tells="value" />} {...window} />
        <List list={lists[1]} item={<PropRow tells="meaning" />} {...window} />
        <RoundButton
          name="turn"
          mark=""
          markSprite={view.sign}
          x={272}
          y={HEIGHT - 56}
          size={86}
          click={[BlacksmithToolPropView, 'onClickTurn']}
        />
      </Dialog>
      <TapToClose y={1140} />
    </Page>
  );
});
