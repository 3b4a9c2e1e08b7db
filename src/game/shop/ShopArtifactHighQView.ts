/** Presents a precious artifact, which appears on wings out of a burst of light. */
import { easing, type Label, type Node, tween } from '#engine';
import { artifactOf, RARE } from '#game/common/dealing/qualities';
import { i18nUtil } from '#game/i18n/i18nUtil';
import type { WishFace } from './dealing/WishFace';
import { RevealView } from './reveal/RevealView';

const FADE = { delay: 0.66, seconds: 0.73 };
const LEGENDARY = { word: 'HERO_KAZU_4', wordColor: '#fde467', nameColor: '#fff074' };
const MYTHIC = { word: 'HERO_KAZU_5', wordColor: '#ff774e', nameColor: '#ff7247' };

export class ShopArtifactHighQView extends RevealView {
  /** The parts that show for one of the two qualities only. */
  legendary: Node[] = [];
  mythic: Node[] = [];
  dark!: Node;
  orb!: Node;
  cheer!: Node;
  wings: Node[] = [];
  cardNode!: Node;
  picture!: WishFace;
  nameLab!: Label;
  descLab!: Label;

  onOpen() {
    const artifact = artifactOf(this.data.icon);
    const isLegendary = artifact?.quality === RARE;
    const look = isLegendary ? LEGENDARY : MYTHIC;
    for (const node of isLegendary ? this.legendary : this.mythic) node.active = true;
    this.picture.show(this.data);
    i18nUtil.t(this.nameLab, artifact?.name ?? this.data.icon);
    this.nameLab.color = look.nameColor;
    i18nUtil.t(this.descLab, look.word);
    this.descLab.color = look.wordColor;

    tween(this.orb)
      .to(FADE.delay - 0.12, { scale: 1, angle: -260 }, easing.quadOut)
      .to(0.12, { scale: 0.5 }, easing.quadIn)
      .call(() => this.burst())
      .to(0.4, { scale: 6, opacity: 0 }, easing.quadOut)
      .start();
  }

  private burst() {
    this.cheer.active = true;
    tween(this.dark).to(0.15, { opacity: 0 }).start();
    for (const wing of this.wings) tween(wing).to(0.5, { scale: 1, angle: 16 }, easing.backOut).start();
    for (const node of [this.cardNode, this.descLab.node]) {
      tween(node).to(FADE.seconds, { opacity: 255, scale: 1 }, easing.quintOut).start();
    }
  }
}
