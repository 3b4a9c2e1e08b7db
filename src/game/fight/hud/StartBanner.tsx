/** Opens every fight, and takes every touch while it is there. It ends by its own timer, whatever has loaded. */
import { Component, easing, type Label, type Node, partsOf, type Ref, tween } from '#engine';
import { At, Icon, Page, Ribbon, Veil } from '#game/common/widgets';
import { i18nUtil } from '#game/i18n/i18nUtil';

const SHOWN_SECONDS = 0.6;
const FADE_SECONDS = 0.15;

/** A mode's own banner, in the page's coordinates, shown over the veil. */
export interface Banner {
  content: Node;
  seconds: number;
}

export class StartBanner extends Component {
  common!: Node;
  words!: Label;
  swords!: Node;
  own!: Node;

  /** Without `done`, the banner asks the player to put the team together. */
  play(done?: () => void, banner?: Banner) {
    const { node, swords } = this;
    this.stop();
    this.common.active = !banner;
    i18nUtil.t(this.words, done ? 'FIGHT_BANNER' : 'FIGHT_LINE_UP');
    if (banner) this.own.addChild(banner.content);
    node.opacity = 255;
    node.active = true;
    tween(swords).set({ scale: 2.2, opacity: 0 }).to(0.22, { scale: 1, opacity: 255 }, easing.backOut).start();
    tween(node)
      .delay(banner?.seconds ?? SHOWN_SECONDS)
      .to(FADE_SECONDS, { opacity: 0 })
      .call(() => {
        this.stop();
        done?.();
      })
      .start();
  }

  stop() {
    this.node.stopTweens();
    this.node.active = false;
    this.own.destroyChildren();
  }
}

export function StartBannerPart({ banner }: { banner: Ref<StartBanner> }) {
  const parts = partsOf(StartBanner);
  return (
    <Page name="startBanner" active={false}>
      <Veil alpha={0.6} />
      <At ref={parts.common}>
        <At ref={parts.swords} x={375} y={376}>
          <Icon icon="battle" size={150} />
        </At>
        <Ribbon x={35} y={404} w={680} h={140} paint="yellow" label={parts.words} size={74} />
      </At>
      <Page ref={parts.own} />
      <StartBanner ref={banner} parts={parts} />
    </Page>
  );
}
