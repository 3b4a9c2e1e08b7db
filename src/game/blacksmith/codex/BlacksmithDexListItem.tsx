/** A set of the codex with its bonus, and its wares: found, or only a shape. */

import { Label, type Node, partsOf, refs, type Sprite } from '#engine';
import { EventConst } from '#game/base/EventConst';
import { Cells, color, Icon, Row, rowPaint, Tag, Tappable, Text, Title } from '#game/common/widgets';
import { updateData } from '#game/data/merge';
import type { CodexSetRow } from '#game/data/tables';
import { i18n } from '#game/i18n/i18n';
import { i18nUtil, write } from '#game/i18n/i18nUtil';
import type { BaseContent } from '#game/module/BaseContent';
import { BaseItem } from '#game/module/BaseItem';
import { playClickSound } from '#game/module/clickSound';
import { refuseTap } from '#game/module/effects/motions';
import { ViewType } from '#game/module/ViewType';
import { Http } from '#game/network/Http';
import { ServerMsg } from '#game/network/ServerMsg';
import { attributeLine, paintName, wareOf } from '../looks';
import { type WareCell, WareCellPart } from '../parts/WareCell';
import { isFound, isUnseen, openScreen, raise } from '../state';

const TONES = {
  complete: { name: '#345180', bonus: '#0F3874', stamp: 2 },
  open: { name: '#717F89', bonus: '#8495AC', stamp: 1 },
};
const SET = { w: 630, h: 322 };

class BlacksmithDexIconItem extends BaseItem<number> {
  cell!: WareCell;
  title!: Label;
  fresh!: Node;

  onData() {
    const uuid = this.data;
    const row = wareOf({ uuid });
    const isGot = isFound(uuid);
    this.node.name = `ware${uuid}`;
    this.cell.show(row);
    this.cell.frame.grey = !isGot;
    this.cell.picture.node.color = isGot ? color.white : '#000000';
    this.cell.picture.node.opacity = isGot ? 255 : 150;
    write(this.title, () => (isGot ? i18n.t(row.name) : '???'));
    paintName(this.title, row.equipQuality);
    this.fresh.active = isUnseen(uuid);
  }

  onClick() {
    playClickSound();
    if (!isFound(this.data)) return refuseTap(this.node);
    openScreen(ViewType.BlacksmithDexInfoView, this.data);
    Http._ins.postReq(ServerMsg.smithy_illustrate_dot, `id=${this.data}`, (answer) => {
      updateData(answer);
      raise(EventConst.BLACKSMITH_TJ_DOT);
    });
  }
}

export class BlacksmithDexListItem extends BaseItem<CodexSetRow> {
  complete!: Node;
  stamp!: Sprite;
  title!: Label;
  bonuses!: Label[];
  wares!: BaseContent<number>;

  onData() {
    const { describe, openCondition, atlasAttribute, attributeNum } = this.data;
    const tone = openCondition.every(isFound) ? TONES.complete : TONES.open;
    this.complete.active = tone === TONES.complete;
    this.stamp.path = `images/blacksmith/images/dex_image_${tone.stamp}`;
    i18nUtil.t(this.title, describe);
    this.title.color = tone.name;
    this.bonuses.forEach((label, i) => {
      write(label, () => (i < atlasAttribute.length ? attributeLine(atlasAttribute[i], attributeNum[i], ':+') : ''));
      label.color = tone.bonus;
    });
    this.wares.setData(openCondition);
  }
}

function EntryCell() {
  const item = partsOf(BlacksmithDexIconItem);
  return (
    <Tappable w={146} h={200} click={[BlacksmithDexIconItem, 'onClick']}>
      <BlacksmithDexIconItem parts={item} />
      <WareCellPart cell={item.cell} x={11} size={124} />
      <Title label={item.title} x={73} y={166} w={152} h={62} size={26} />
      <Tag name="new" ref={item.fresh} text="PIC_15" x={112} y={4} />
    </Tappable>
  );
}

export function SetRow() {
  const parts = partsOf(BlacksmithDexListItem);
  const bonuses = refs(Label, 2);
  return (
    <Row {...SET} radius={26}>
      <BlacksmithDexListItem parts={parts} bonuses={bonuses} />
      <Row ref={parts.complete} {...SET} radius={26} paint={rowPaint.now} />
      <Icon sprite={parts.stamp} x={58} y={54} size={88} turn={-8} />
      <Text label={parts.title} x={108} y={38} size={30} max={490} strong />
      {bonuses.map((label, i) => (
        <Text label={label} x={108 + i * 230} y={74} size={24} max={220} strong />
      ))}
      <Cells cells={parts.wares} item={<EntryCell />} x={14} y={210} gap={6} anchor="start" />
    </Row>
  );
}
