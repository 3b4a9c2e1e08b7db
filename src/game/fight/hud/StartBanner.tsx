/** Opens every fight, and takes every touch while it is there. It ends by its own timer, whatever has loaded. */
import { Component, easing, Node, type Ref, ref, tween } from '#engine';
import { At, Icon, Page, Ribbon, Veil } from '#game/common/widgets';

const SHOWN_SECONDS = 0.6;
const FADE_SECONDS = 0.15;

export class StartBanner extends Component {
  swords!: Node;

  play(done?: () => void) {
    const { node, swords } = this;
    node.stopTweens();
    node.active = false;
    node.opacity = 255;
    node.active = true;
    tween(swords).set({ scale: 2.2, opacity: 0 }).to(0.22, { scale: 1, opacity: 255 }, easing.backOut).start();
    tween(node)
      .delay(SHOWN_SECONDS)
      .to(FADE_SECONDS, { opacity: 0 })
      .call(() => {
        node.active = false;
        done?.();
      })
      .start();
  }
}

export function StartBannerPart({ banner }: { banner: Ref<StartBanner> }) {
  const swords = ref(Node);
  return (
    <Page name="startBanner" active={false}>
      <Veil alpha={0.6} />
      <At ref={swords} x={375} y={376}>
        <Icon icon="battle" size={150} />
      </At>
      <Ribbon x={35} y={404} w={680} h={140} paint="yellow" text="FIGHT_BANNER" size={74} />
      <StartBanner ref={banner} swords={swords} />
    </Page>
  );
}
