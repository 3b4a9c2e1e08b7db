/** An empty node for the celebration of a promotion or of a new season, with the badge in front of it. */
import { partsOf, prefab } from '#engine';
import { At, HStack, Icon, Page, SlideIn, TapAnywhere, TapToClose } from '#game/common/widgets';
import { ArenaBadgeUpView } from './ArenaBadgeUpView';
import { PROMOTION } from './shows';

export const bundles = ['kit-banners'];

export default prefab(() => {
  const view = partsOf(ArenaBadgeUpView);
  return (
    <Page name="ArenaBadgeUpView">
      <ArenaBadgeUpView parts={view} />
      <SlideIn />
      <TapAnywhere click={[ArenaBadgeUpView, 'onClickClose']} />
      <At ref={view.show} />
      <HStack ref={view.letters} x={375} y={974} />
      <Icon name="badge" sprite={view.Icon} {...PROMOTION} active={false} />
      <TapToClose ref={view.CloseNode} active={false} />
    </Page>
  );
});
