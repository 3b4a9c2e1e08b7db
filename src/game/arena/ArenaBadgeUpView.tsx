/** Celebrates a new badge, which then flies to its place in the arena, or the start of a new season. */
import { easing, type Node, type Point, type Sprite, tween } from '#engine';
import { color, Title } from '#game/common/widgets';
import { Data } from '#game/data/Data';
import { i18n } from '#game/i18n/i18n';
import { BaseView } from '#game/module/BaseView';
import { playClickSound } from '#game/module/clickSound';
import { SoundManager } from '#game/module/SoundManager';
import { SoundType } from '#game/module/SoundType';
import { PROMOTION, PromotionShow, SeasonShow } from './shows';

interface Promotion {
  badge: number;
  /** Where the badge lands, in world coordinates. */
  pos: Point;
  endFunc?(): void;
}

declare module '#game/module/ViewType' {
  interface ViewData {
    ArenaBadgeUpView: Promotion | undefined;
  }
}

const HINT_AFTER_SECONDS = 1.5;
/** The size of the badge on the arena's main screen. */
const LANDED_SIZE = 220;

export class ArenaBadgeUpView extends BaseView<Promotion | undefined> {
  /** Holds the celebration, which disappears when the badge flies away. */
  show!: Node;
  Icon!: Sprite;
  letters!: Node;
  CloseNode!: Node;

  onOpen() {
    if (this.data?.badge) this.initBadgeUp(this.data.badge);
    else this.initMatchStart();
    SoundManager._ins.playEffect(SoundType.done);
    this.scheduleOnce(this.showCloseNode, HINT_AFTER_SECONDS);
  }

  onClickClose() {
    playClickSound();
    if (this.data?.badge) this.actBadgeEnd(this.data);
    else this.close();
  }

  private initMatchStart() {
    this.show.addChild(<SeasonShow />);
    const text = [...i18n.t('HERO_BUFF_308', { 1: Data.ArenaData.seasonGrade })];
    text.forEach((sign, index) => {
      const letter = sign === ' ' ? <node width={18} /> : <Title string={sign} size={56} paint={color.paper} />;
      // Each letter shrinks inside a holder of its final width, so that the row does not move.
      const holder = this.letters.addChild(<node>{letter}</node>);
      holder.width = letter.width;
      Object.assign(letter, { scale: 3, opacity: 0 });
      tween(letter)
        .delay(0.2 + 0.1 * index)
        .to(0.1, { scale: 1, opacity: 255 }, easing.backOut)
        .start();
    });
  }

  private initBadgeUp(badge: number) {
    this.show.addChild(<PromotionShow badge={badge} />);
    this.Icon.path = `images/arena/badge/badge_large_${badge}`;
    Object.assign(this.Icon.node, { active: true, scale: 0, angle: 25 });
    tween(this.Icon.node).delay(0.2).to(0.5, { scale: 1, angle: 0 }, easing.backOut).start();
  }

  private showCloseNode() {
    this.CloseNode.active = true;
  }

  private actBadgeEnd({ pos, endFunc }: Promotion) {
    const { node } = this.Icon;
    this.blockInput();
    this.unschedule(this.showCloseNode);
    this.show.active = this.CloseNode.active = false;
    node.stopTweens();
    tween(node)
      .to(0.3, { scale: 1, angle: 0 })
      .to(0.5, { ...node.parent?.toLocal(pos), scale: LANDED_SIZE / PROMOTION.size }, easing.backIn)
      .call(() => {
        this.close();
        endFunc?.();
        SoundManager._ins.playEffect(SoundType.common_reward);
      })
      .start();
  }
}
