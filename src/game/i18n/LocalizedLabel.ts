/** Ties the `Label` or `RichText` of its node to a text key: `<Label /><LocalizedLabel textKey="COMMON_GET" />`. */
import { Component, Label } from '#engine';
import { i18n } from './i18n';
import type { TextValues } from './wording';

export class LocalizedLabel extends Component {
  /** While it is empty the label keeps whatever it shows. */
  textKey = '';
  values?: TextValues;
  /** The text tells how long ago something was. */
  isAgo = false;

  onLoad() {
    i18n.labels.add(this);
    this.updateLabel();
  }

  onDestroy() {
    i18n.labels.delete(this);
  }

  setValues(values: TextValues) {
    this.values = values;
  }

  updateLabel() {
    const label = this.getComponent(Label);
    if (label && this.textKey) label.string = i18n.t(this.textKey, this.values);
  }
}
