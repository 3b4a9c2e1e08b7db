/** An empty stage that a show fills, with the badge in front of it. */
import { Node, prefab, ref, refs, Sprite } from '#engine';
import { At, Icon, Line, Page, SlideIn, TapAnywhere, TapToClose } from '#game/common/widgets';
import { ArenaBadgeUpView } from './ArenaBadgeUpView';
import { PROMOTION } from './shows';

export default prefab(() => {
  const [[show, letters, CloseNode], badge] = [refs(Node, 3), ref(Sprite)];
  return (
    <Page name="ArenaBadgeUpView">
      <ArenaBadgeUpView {...{ show, letters, CloseNode }} Icon={badge} />
      <SlideIn />
      <TapAnywhere click={[ArenaBadgeUpView, 'onClickClose']} />
      <At ref={show} />
      <Line ref={letters} x={375} y={974} />
      <Icon name="badge" sprite={badge} {...PROMOTION} active={false} />
      <TapToClose ref={CloseNode} active={false} />
    </Page>
  );
});
