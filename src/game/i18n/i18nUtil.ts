/** Fills labels from code so that they follow a later language switch. */
import type { Label, RichText } from '#engine';
import { LocalizedLabel } from './LocalizedLabel';
import { timeAgo } from './timeFormat';
import type { ShownText, TextValues } from './wording';

export const i18nUtil = {
  /** Without `values`, the values of the last call stay. A computed text goes through the key `COMMON_NULL`. */
  t(label: Label | RichText, key: string, values?: TextValues) {
    const localized = label.node.getComponent(LocalizedLabel) ?? label.node.addComponent(LocalizedLabel);
    localized.textKey = key;
    if (values) localized.setValues(values);
    localized.updateLabel();
    return localized;
  },
};

/** Shows a text that is put together. It is built anew after a change of language. */
export const write = (label: Label | RichText, text: ShownText) => i18nUtil.t(label, 'COMMON_NULL', { 1: text });

/** Shows how long ago something was. The main scene keeps the text up to date. */
export function writeAgo(label: Label, at: number) {
  write(label, () => timeAgo(at)).isAgo = true;
}
