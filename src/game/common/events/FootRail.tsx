/** The tabs of an event's pages, at the foot of the screen: as many as there are now, all of one width. */
import { Button, Component, instantiate, Label, Node, prefab, type Ref, ref, refs, Sprite } from '#engine';
import { EventCenter } from '#game/base/EventCenter';
import { EventConst } from '#game/base/EventConst';
import { i18nUtil } from '#game/i18n/i18nUtil';
import type { TextValues } from '#game/i18n/wording';
import { BaseItem } from '#game/module/BaseItem';
import { playClickSound } from '#game/module/clickSound';
import { AboveHomeBar, At, Bottom, Choice, Deck, FOOT_TOP, FootTab, iconPath } from '../widgets';

export interface RailTab {
  /** What a tap sends with `CYCLE_ACTIVITITY_TOGGLE_INIT`. */
  id: number | string;
  mark: string;
  text: string;
  values?: TextValues;
  isCheck: boolean;
  dot?: unknown;
}

export class RailTabItem<Tab extends RailTab = RailTab> extends BaseItem<Tab> {
  button!: Button;
  choice!: Choice;
  dot!: Node;
  /** Two of each: for the chosen and for the plain look of the tab. */
  marks: Sprite[] = [];
  captions: Label[] = [];

  onData() {
    const { id, mark, text, values, isCheck, dot } = this.data;
    this.node.name = `tab_${id}`;
    this.button.interactable = !isCheck;
    this.choice.chosen = isCheck;
    this.dot.active = Boolean(dot);
    for (const sprite of this.marks) sprite.path = iconPath(mark);
    for (const caption of this.captions) i18nUtil.t(caption, text, values);
  }

  onClickToggle() {
    playClickSound();
    EventCenter.dispatchEvent(EventConst.CYCLE_ACTIVITITY_TOGGLE_INIT, this.data.id);
  }
}

export class TabRail<Tab extends RailTab = RailTab> extends Component {
  Item: new () => RailTabItem = RailTabItem;

  #items: RailTabItem[] = [];

  show(tabs: Tab[]) {
    if (tabs.length !== this.#items.length) this.build(tabs.length);
    for (const [index, item] of this.#items.entries()) Object.assign(item, { itemID: index, data: tabs[index] });
  }

  private build(count: number) {
    for (const { node } of this.#items) node.destroy();
    const tabs = Array.from({ length: count }, (_, index) => prefab(() => tabOf(this.Item, index, 750 / count)));
    this.#items = tabs.flatMap((tab) => this.node.addChild(instantiate(tab)).getComponent(RailTabItem) ?? []);
  }
}

function tabOf(Item: TabRail['Item'], index: number, w: number) {
  const [button, choice, dot] = [ref(Button), ref(Choice), ref(Node)];
  const parts = { button, choice, dot, marks: refs(Sprite, 2), captions: refs(Label, 2) };
  return (
    <FootTab {...parts} x={index * w} y={FOOT_TOP} w={w} mark="" click={[RailTabItem, 'onClickToggle']}>
      <Item {...parts} />
    </FootTab>
  );
}

interface FootRailProps<Tab extends RailTab> {
  rail: Ref<TabRail<Tab>>;
  /** A tab that does more than the plain one. */
  Item?: TabRail['Item'];
  deep: string;
  rim: string;
}

/** Put it directly into a `Page`. */
export function FootRail<Tab extends RailTab>({ rail, Item = RailTabItem, deep, rim }: FootRailProps<Tab>) {
  return (
    <Bottom>
      <AboveHomeBar />
      <Deck y={FOOT_TOP} deep={deep} rim={rim} />
      <At name="rail">
        <TabRail ref={rail} Item={Item} />
      </At>
    </Bottom>
  );
}
