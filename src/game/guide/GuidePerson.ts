/** The narrator: she pops up behind her counter and types her line. */
import { assets, Component, easing, type Node, type RichText, tween } from '#engine';
import { GuidePersonAnim, type Narrator } from '#game/common/Narrator';
import { Data } from '#game/data/Data';
import { Global } from '#game/data/Global';
import { i18n } from '#game/i18n/i18n';
import { write } from '#game/i18n/i18nUtil';
import { SoundManager } from '#game/module/SoundManager';

const SECONDS_A_LETTER = 0.03;

export class GuidePerson extends Component {
  Person!: Narrator;
  TalkBg!: Node;
  TalkLab!: RichText;

  /**
   * Says a step's line, in the mood that the configuration gives. Without a line there, she calmly says the step's
   * `Desc`.
   */
  say(step: number, Desc: string) {
    const row = Data.guideTalkConfig[`GuideFirst_${step + 1}`];
    const { key, guideNpcAnimation } = row ?? { key: Desc, guideNpcAnimation: GuidePersonAnim.Default_1 };
    this.node.active = true;
    this.init(guideNpcAnimation, () => i18n.t(key));
    const voice = `audio/guide/${key}`;
    if (Global.language === 'zh' && assets.has(voice)) SoundManager._ins.playEffect(voice, true);
  }

  init(animation: number, line: () => string) {
    const { Person, TalkBg, TalkLab } = this;
    Person.setAnimation(animation);
    write(TalkLab, line);
    TalkLab.shownLetters = 0;
    for (const node of [Person.node, TalkBg]) node.stopTweens();
    tween(Object.assign(Person.node, { opacity: 0, scale: 0 }))
      .to(0.3, { opacity: 255, scale: 1 }, easing.backOut)
      .start();
    const talk = tween(Object.assign(TalkBg, { scaleY: 0 }))
      .delay(0.2)
      .to(0.25, { scaleY: 1 }, easing.expoOut);
    let letters = 0;
    for (const sign of TalkLab.plainText) {
      if (sign.trim()) letters++;
      const shownLetters = letters;
      talk.delay(SECONDS_A_LETTER).call(() => Object.assign(TalkLab, { shownLetters }));
    }
    // If the language was switched meanwhile, the line may have more letters than were counted.
    talk.call(() => Object.assign(TalkLab, { shownLetters: Number.POSITIVE_INFINITY })).start();
  }
}
