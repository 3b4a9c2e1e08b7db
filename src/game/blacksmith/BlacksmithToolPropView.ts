/** What all four tools give together, and what each word means. */

import type { Label, Sprite } from '#engine';
import { iconPath } from '#game/common/widgets';
import { Data } from '#game/data/Data';
import { i18n } from '#game/i18n/i18n';
import { i18nUtil } from '#game/i18n/i18nUtil';
import type { BaseList } from '#game/module/BaseList';
import { ClosableView } from '#game/module/ClosableView';
import { playClickSound } from '#game/module/clickSound';
import { getValLab } from './looks';
import { smithy } from './state';
import type { PropEntry } from './tools/BlacksmithPropItem';

const PAGES = [
  { title: 'TJP_116', sign: 'info', entries: totals },
  { title: 'TJP_117', sign: 'replay', entries: meanings },
];

export class BlacksmithToolPropView extends ClosableView {
  title!: Label;
  lists!: BaseList<PropEntry>[];
  sign!: Sprite;

  private page = 0;

  onOpen() {
    const { title, sign, entries } = PAGES[this.page];
    i18nUtil.t(this.title, title);
    this.sign.path = iconPath(sign);
    for (const [i, list] of this.lists.entries()) list.node.active = i === this.page;
    this.lists[this.page].setDataProvider(entries());
  }

  onClickTurn() {
    playClickSound();
    this.page = 1 - this.page;
    this.onOpen();
  }
}

function totals(): PropEntry[] {
  const tools = Object.values(smithy().smithyToolInfo);
  return Data.smithyForgeAttrsConfig.flatMap(({ uuid, name, display }) => {
    const total = tools.reduce((sum, { allAttribute }) => sum + (allAttribute[uuid] ?? 0), 0);
    return total > 0 ? { title: () => i18n.t(name), desc: () => getValLab(total, display) } : [];
  });
}

function meanings(): PropEntry[] {
  return Data.smithyForgeAttrsConfig.map(({ name, describe }) => ({
    title: () => i18n.t(name),
    desc: () => i18n.t(describe),
  }));
}
