/** The login's picture and notices, with a bar and nothing to tap. */
import { Node, prefab, ref } from '#engine';
import { At, Page } from '#game/common/widgets';
import { LoadingBar } from './scene/LoadingBar';
import { Progress } from './scene/Progress';
import { LoginPicture, Notices } from './scene/picture';
import { WXLoadingScene } from './WXLoadingScene';

export default prefab(() => {
  const [bar, deck] = [ref(LoadingBar), ref(Node)];
  return (
    <Page name="WXLoadingScene">
      <LoginPicture />
      <Notices />
      <At>
        <At ref={deck}>
          <Progress bar={bar} />
        </At>
      </At>
      <WXLoadingScene {...{ bar, deck }} />
    </Page>
  );
});
