/** Four tools, their levels, and their refining, which depends on luck. */

import { DESIGN_WIDTH, type Label, type Node, type Point } from '#engine';
import { EventConst } from '#game/base/EventConst';
import { confirmPricesAreCurrent } from '#game/common/spending';
import { type Choice, choose } from '#game/common/widgets';
import { updateData } from '#game/data/merge';
import { i18n } from '#game/i18n/i18n';
import { i18nUtil } from '#game/i18n/i18nUtil';
import type { BaseContent } from '#game/module/BaseContent';
import { ClosableView } from '#game/module/ClosableView';
import { playClickSound } from '#game/module/clickSound';
import { actTip } from '#game/module/effects/motions';
import { SoundType } from '#game/module/SoundType';
import { Toast } from '#game/module/Toast';
import { ViewType } from '#game/module/ViewType';
import type { Endpoint } from '#game/network/endpoints';
import { RequestLock } from '#game/network/RequestLock';
import { ServerMsg } from '#game/network/ServerMsg';
import { playLight } from './parts/UpgradeLight';
import { openScreen, playSound, smithy } from './state';
import type { ToolEntry } from './tools/BlacksmithToolItem';
import type { LevelPage } from './tools/LevelPage';
import type { RefinePage } from './tools/RefinePage';

const TOOL_NAMES = ['TJP_31', 'TJP_32', 'TJP_33', 'TJP_34'];

export class BlacksmithToolView extends ClosableView {
  title!: Label;
  tools!: BaseContent<ToolEntry>;
  tabs!: Choice[];
  levelPage!: LevelPage;
  refinePage!: RefinePage;
  light!: Node;
  tipCover!: Node;
  tip!: Node;
  tipText!: Label;

  /** The tool's position and the page, both from 0. */
  private position = 0;
  private page = 0;
  private readonly request = new RequestLock();

  onOpen() {
    this.redraw();
  }

  registerEvent() {
    this.listen(EventConst.BLACKSMITH_TOOL_CHECK_ITEM, this.select);
    this.listen(EventConst.BLACKSMITH_TOOL_CHECK_PROP_TIP, this.showTip);
    this.follow(['smithyToolInfo', 'cast', 'diamond'], this.redraw);
  }

  onClickTab(_event: unknown, page?: string) {
    if (this.page === Number(page)) return;
    playClickSound();
    this.page = Number(page);
    this.redraw();
  }

  onClickUpgrade() {
    const { position } = this;
    this.send(ServerMsg.smithy_tool_upgrade, this.tool, () => {
      this.onClickCloseTip();
      this.light.position = this.light.parent?.toLocal({ x: 0, y: 16 }, this.tools._items[position].node) ?? this.light;
      playLight(this.light);
      playSound(SoundType.hero_lv_up);
      Toast.show(i18n.t('HERO_XINXI_45'));
    });
  }

  onClickRefine() {
    this.send(ServerMsg.smithy_tool_recoin, `${this.tool}&payType=${this.refinePage.payType}`, () =>
      playLight(this.refinePage.lights[1]),
    );
  }

  onClickAdopt() {
    this.send(ServerMsg.smithy_tool_change_attr, this.tool, () => playLight(this.refinePage.lights[0]));
  }

  onClickBonus() {
    playClickSound();
    openScreen(ViewType.BlacksmithToolPropView);
  }

  onClickCloseTip() {
    this.tipCover.active = false;
  }

  private get tool() {
    return `id=${this.position + 1}` as const;
  }

  private send<Form extends string>(url: Endpoint<Form>, form: NoInfer<Form>, playEffect: () => void) {
    playClickSound();
    if (!confirmPricesAreCurrent()) return;
    this.request.postReq(url, form, (answer) => {
      updateData(answer);
      if (this.isOpen) playEffect();
    });
  }

  private select(position: number) {
    this.position = position;
    this.redraw();
  }

  private redraw() {
    const tools = Object.values(smithy().smithyToolInfo);
    const pages = [this.levelPage, this.refinePage];
    this.tools.setData(tools.map((tool, i) => ({ ...tool, isChosen: i === this.position })));
    i18nUtil.t(this.title, TOOL_NAMES[this.position] ?? 'TJP_26');
    choose(this.tabs, this.page);
    for (const [i, page] of pages.entries()) page.node.active = i === this.page && this.position < tools.length;
    if (tools[this.position]) pages[this.page].show(tools[this.position]);
  }

  private showTip({ pos, desc }: { pos: Point; desc: string }) {
    this.tipCover.active = true;
    this.tipText.string = desc;
    const { x, y } = this.tipCover.toLocal(pos);
    this.tip.setPosition(Math.min(x, DESIGN_WIDTH / 2 - 350), y);
    actTip(this.tip);
  }
}
