/** The hint that explains an attribute. */
import { partsOf, prefab } from '#engine';
import { Page, TapAnywhere } from '#game/common/widgets';
import { Hint } from './Hint';
import { PropDescView } from './PropDescView';

export default prefab(() => {
  const view = partsOf(PropDescView);
  return (
    <Page name="PropDescView">
      <PropDescView parts={view} />
      <TapAnywhere click={[PropDescView, 'onClickClose']} />
      <Hint ref={view.bgNode} label={view.text} x={185} w={554} point={87} />
    </Page>
  );
});
