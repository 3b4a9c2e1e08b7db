/** The narrator: she pops up behind her counter and types her line. */
import { assets, Component, easing, type Label, type Node, tween } from '#engine';
import { GuidePersonAnim, type Narrator } from '#game/common/Narrator';
import { Data } from '#game/data/Data';
import { Global } from '#game/data/Global';
import { i18n } from '#game/i18n/i18n';
import { write } from '#game/i18n/i18nUtil';
import { SoundManager } from '#game/module/SoundManager';
import { typedSteps } from './typing';

const SECONDS_A_LETTER = 0.03;

export class GuidePerson extends Component {
  Person!: Narrator;
  TalkBg!: Node;
  TalkLab!: Label;

  /** The configuration has a step's line and mood; without them she calmly says what the step brings along. */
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
    TalkLab.string = '';
    for (const node of [Person.node, TalkBg]) node.stopTweens();
    tween(Object.assign(Person.node, { opacity: 0, scale: 0 }))
      .to(0.3, { opacity: 255, scale: 1 }, easing.backOut)
      .start();
    const talk = tween(Object.assign(TalkBg, { scaleY: 0 }))
      .delay(0.2)
      .to(0.25, { scaleY: 1 }, easing.cubicOut);
    for (const typed of typedSteps(line())) {
      talk.delay(SECONDS_A_LETTER).call(() => {
        TalkLab.string = typed;
      });
    }
    // From here on it follows a language switch.
    talk.call(() => write(TalkLab, line)).start();
  }
}
