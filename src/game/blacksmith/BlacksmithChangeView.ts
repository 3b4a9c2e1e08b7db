/** The workshops, one beside the other. Two pages take turns as the player browses. */

import { DESIGN_WIDTH, easing, type Label, type Node, tween } from '#engine';
import { EventConst } from '#game/base/EventConst';
import { Data } from '#game/data/Data';
import { getSmithInfoById } from '#game/data/lookups/smithy';
import { updateData } from '#game/data/merge';
import { i18nUtil } from '#game/i18n/i18nUtil';
import { ClosableView } from '#game/module/ClosableView';
import { playClickSound } from '#game/module/clickSound';
import { RequestLock } from '#game/network/RequestLock';
import { ServerMsg } from '#game/network/ServerMsg';
import type { BlacksmithChangeNode } from './chooser/BlacksmithChangeNode';
import { raise, smithy } from './state';

const SLIDE_SECONDS = 0.5;

export class BlacksmithChangeView extends ClosableView {
  /** The two pages; the one on screen comes first. */
  pages!: BlacksmithChangeNode[];
  Title!: Label;
  left!: Node;
  right!: Node;

  private shown = 1;
  private readonly moving = new RequestLock();

  onOpen() {
    this.fill(smithy().smithyInfo.currentSmithy);
    this.showTitle();
  }

  registerEvent() {
    this.follow(['smithyInfo'], () => this.fill(this.shown));
  }

  onClickArrow(_event: unknown, step?: string) {
    playClickSound();
    const away = Number(step) * DESIGN_WIDTH;
    const [outgoing, incoming] = this.pages.map(({ node }) => node);
    this.pages = this.pages.toReversed();
    this.fill(this.shown + Number(step));
    this.blockInput();
    incoming.x = outgoing.x + away;
    tween(outgoing).by(SLIDE_SECONDS, { x: -away }, easing.expoInOut).set({ active: false }).start();
    tween(incoming)
      .by(SLIDE_SECONDS, { x: -away }, easing.expoInOut)
      .call(() => {
        this.showTitle();
        this.unblockInput();
      })
      .start();
  }

  onClickGo() {
    playClickSound();
    const onMoved = (answer: unknown) => {
      updateData(answer);
      raise(EventConst.BLACKSMITH_VIEW_REFRESH, EventConst.BLACKSMITH_VIEW_CHANGE);
      this.close();
    };
    this.moving.postReq(ServerMsg.smithy_smithy_change, `id=${this.shown}`, onMoved, undefined, { once: 'choice' });
  }

  private fill(id: number) {
    const row = getSmithInfoById(id) ?? getSmithInfoById(1);
    const [page] = this.pages;
    this.shown = row?.id ?? 1;
    page.node.active = row !== undefined;
    if (row) page.data = row;
    this.left.active = this.shown > 1;
    this.right.active = this.shown < Data.smithiesConfig.length;
  }

  private showTitle() {
    i18nUtil.t(this.Title, getSmithInfoById(this.shown)?.name ?? 'TJP_0');
  }
}
