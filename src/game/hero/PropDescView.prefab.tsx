/** The hint that explains an attribute. */
import { Label, Node, prefab, ref } from '#engine';
import { Page, TapAnywhere } from '#game/common/widgets';
import { Hint } from './Hint';
import { PropDescView } from './PropDescView';

export default prefab(() => {
  const [bgNode, text] = [ref(Node), ref(Label)];
  return (
    <Page name="PropDescView">
      <PropDescView bgNode={bgNode} text={text} />
      <TapAnywhere click={[PropDescView, 'onClickClose']} />
      <Hint ref={bgNode} label={text} x={185} w={554} point={87} />
    </Page>
  );
});
