/** One line of the attribute list. If it has a question mark, a tap explains the attribute. */
import { Button, type Label, type Node, partsOf } from '#engine';
import { Box, color, Flat, Icon, Text } from '#game/common/widgets';
import { getAttrInfoByStr } from '#game/data/lookups/heroes';
import { i18nUtil, write } from '#game/i18n/i18nUtil';
import { BaseItem } from '#game/module/BaseItem';
import { playClickSound } from '#game/module/clickSound';
import { LayerType } from '#game/module/LayerType';
import { UIView } from '#game/module/UIView';
import { ViewType } from '#game/module/ViewType';
import { type AttributeEntry, attributeText } from './attributeText';

const HEIGHT = 62;

export type PropLine = AttributeEntry & { isNear?: boolean };

class HeroPropItem extends BaseItem<PropLine> {
  stripe!: Node;
  help!: Node;
  nameLab!: Label;
  valueLab!: Label;

  onData() {
    const row = getAttrInfoByStr(this.data.type);
    this.node.name = this.data.type;
    this.stripe.active = this.itemID % 2 === 0;
    this.help.active = Boolean(row?.key);
    i18nUtil.t(this.nameLab, row?.describe ?? this.data.type);
    const entry = this.data;
    write(this.valueLab, () => attributeText(entry, entry));
  }

  onClickItem() {
    playClickSound();
    const propDesc = getAttrInfoByStr(this.data.type)?.key;
    if (!propDesc) return;
    const layer = UIView._ins.layerMap[LayerType.uiLayer];
    const posY = layer.toLocal({ x: 0, y: -HEIGHT / 2 }, this.node).y;
    UIView._ins.showView(ViewType.PropDescView, LayerType.uiLayer, { posY, propDesc });
  }
}

export function PropRow({ w }: { w: number }) {
  const item = partsOf(HeroPropItem);
  const y = HEIGHT / 2;
  return (
    <Box w={w} h={HEIGHT}>
      <HeroPropItem parts={item} />
      <Button click={[HeroPropItem, 'onClickItem']} transition="none" />
      <Flat ref={item.stripe} w={w} h={HEIGHT} radius={18} paint="#f6e3b8" />
      <Text label={item.nameLab} x={24} y={y} size={27} max={270} paint={color.muted} strong />
      <Icon ref={item.help} icon="help" x={320} y={y} size={32} />
      <Text name="value" label={item.valueLab} x={w - 26} y={y} size={29} anchor="end" strong />
    </Box>
  );
}
