/** A notice of the guild itself in its chat. */
import { Label, type Ref, ref } from '#engine';
import { color, light, Plate, Text } from '#game/common/widgets';
import type { ChatMessage } from '#game/data/records';
import { i18n } from '#game/i18n/i18n';
import { write } from '#game/i18n/i18nUtil';
import { BaseItem } from '#game/module/BaseItem';

export const SYSTEM_ITEM_HEIGHT = 40;
/** The notice of a new post. Its `param` is a text key too. */
const NEW_POST = 'LEGION_92';

export class CorpsSystemItem extends BaseItem<ChatMessage> {
  /** The label shows plain text, as a notice may hold players' names. */
  label!: Label;

  override onData() {
    const { msg, name, param = '' } = this.data;
    const worded = (key: string, values = {}) => (i18n.has(key) ? i18n.t(key, values) : key);
    write(this.label, () => worded(msg, { 1: name, 2: msg === NEW_POST ? worded(param) : param }));
  }
}

/** The line of a notice, centred at x 0, with its upper edge at y 0. */
export function SystemNotice({ item }: { item: Ref<CorpsSystemItem> }) {
  const label = ref(Label);
  return (
    <node name="notice">
      <CorpsSystemItem ref={item} label={label} />
      <Plate y={17} h={34} padding={22} look={{ paint: light(color.paperEdge, 0.25), width: 0 }}>
        <Text label={label} y={-1} size={22} paint="#6d4433" anchor="middle" max={660} strong />
      </Plate>
    </node>
  );
}
