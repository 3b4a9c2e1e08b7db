/** A line of the tools' overview: a name, with its value beside it or its meaning below it. */

import { type Label, type Node, partsOf } from '#engine';
import { Box, color, Flat, Paragraph, Text, Title } from '#game/common/widgets';
import { write } from '#game/i18n/i18nUtil';
import { BaseItem } from '#game/module/BaseItem';

export interface PropEntry {
  title: () => string;
  desc: () => string;
}

const WIDTH = 574;

class BlacksmithPropItem extends BaseItem<PropEntry> {
  title!: Label;
  desc!: Label;
  stripe!: Node;

  onData() {
    write(this.title, this.data.title);
    write(this.desc, this.data.desc);
    this.stripe.active = this.itemID % 2 === 0;
  }
}

export function PropRow({ tells }: { tells: 'value' | 'meaning' }) {
  const item = partsOf(BlacksmithPropItem);
  const h = tells === 'value' ? 66 : 122;
  return (
    <Box w={WIDTH} h={h}>
      <BlacksmithPropItem parts={item} />
      <Flat ref={item.stripe} w={WIDTH} h={h} radius={18} paint="#f6e3b8" />
      <Text label={item.title} x={24} y={31} size={28} max={360} strong />
      {tells === 'value' ? (
        <Title label={item.desc} x={WIDTH - 26} y={32} size={30} anchor="end" paint={color.gain} />
      ) : (
        <Paragraph label={item.desc} x={24} y={66} w={WIDTH - 48} h={66} size={24} paint={color.muted} strong />
      )}
    </Box>
  );
}
