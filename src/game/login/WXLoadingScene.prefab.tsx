/** The login's picture and notices, with a bar and nothing to tap. */
import { partsOf, prefab } from '#engine';
import { At, Page } from '#game/common/widgets';
import { Progress } from './scene/Progress';
import { LoginPicture, Notices } from './scene/picture';
import { WXLoadingScene } from './WXLoadingScene';

export default prefab(() => {
  const own = partsOf(WXLoadingScene);
  return (
    <Page name="WXLoadingScene">
      <LoginPicture />
      <Notices />
      <At>
        <At ref={own.deck}>
          <Progress bar={own.bar} />
        </At>
      </At>
      <WXLoadingScene parts={own} />
    </Page>
  );
});
