/** Chooses what auto-forge stops for. The choices are saved only when it is started. */
import { clamp, easing, type Label, type Node, storage, tween } from '#engine';
import type { SwitchLook } from '#game/common/widgets';
import { i18nUtil } from '#game/i18n/i18nUtil';
import { ClosableView } from '#game/module/ClosableView';
import { playClickSound } from '#game/module/clickSound';
import { AUTO_OPTIONS, isOptionOn, QUALITY_OPTION, STOP_OPTIONS, stopQuality } from './auto/options';

declare module '#game/module/ViewType' {
  interface ViewData {
    BlacksmithAutoView: { callback: () => void };
  }
}

/** The names and colours of the qualities, from quality 1. */
export const QUALITY_CHOICES = [
  { text: 'TJP_137', paint: '#d2deea' },
  { text: 'TJP_138', paint: '#658fda' },
  { text: 'TJP_139', paint: '#c98cec' },
  { text: 'TJP_140', paint: '#cdb17a' },
];
export const CHOICES_HEIGHT = 256;
const SLIDE_SECONDS = 0.2;

export class BlacksmithAutoView extends ClosableView<{ callback: () => void }> {
  /** The switches of the options, in the order of `AUTO_OPTIONS`. */
  switches!: SwitchLook[];
  qualityLab!: Label;
  arrow!: Node;
  choices!: Node;
  marks!: Node[];

  private quality = 0;

  onOpen() {
    for (const key of STOP_OPTIONS) if (!storage.get(key)) storage.set(key, '1');
    for (const [i, key] of AUTO_OPTIONS.entries()) this.switches[i].show(isOptionOn(key));
    this.select(clamp(stopQuality(), 1, QUALITY_CHOICES.length));
  }

  onClickToggle(_event: unknown, index?: string) {
    playClickSound();
    const look = this.switches[Number(index)];
    look.slide(!look.isOn);
  }

  onClickQuality() {
    playClickSound();
    if (this.choices.active) return;
    Object.assign(this.choices, { active: true, y: -CHOICES_HEIGHT });
    this.slide(0, 180);
  }

  onClickQualitySel(_event: unknown, quality?: string) {
    playClickSound();
    this.select(Number(quality));
    this.slide(-CHOICES_HEIGHT, 0);
  }

  onClickStart() {
    playClickSound();
    storage.set(QUALITY_OPTION, String(this.quality));
    for (const [i, key] of AUTO_OPTIONS.entries()) storage.set(key, this.switches[i].isOn ? '1' : '0');
    this.data.callback();
    this.close();
  }

  private select(quality: number) {
    this.quality = quality;
    i18nUtil.t(this.qualityLab, QUALITY_CHOICES[quality - 1].text);
    this.qualityLab.color = QUALITY_CHOICES[quality - 1].paint;
    for (const [i, mark] of this.marks.entries()) mark.active = i + 1 === quality;
  }

  private slide(y: number, angle: number) {
    this.choices.stopTweens();
    tween(this.choices)
      .to(SLIDE_SECONDS, { y }, easing.quintOut)
      .call(() => {
        this.arrow.angle = angle;
        this.choices.active = y === 0;
      })
      .start();
  }
}
