/** The tutorial's overlay, at the home screen's steps, and the naming dialog. */
import { Const } from '#game/data/Const';
import { GuideFirstStep, type GuideStep } from '#game/data/guideSteps';
import { given, open, type Stops, see, wait } from '../steps';

const at = (step: GuideStep) =>
  [
    given((player) =>
      Object.assign(player.clientData, { [Const.GUIDE_END]: 0, [Const.GUIDE_HEAD]: GuideFirstStep.indexOf(step) }),
    ),
    (game) =>
      game.page.evaluate(() =>
        window.game.UIView._ins.getViewComponent<{ onOpen(): void }>('main/BattleView')?.onOpen(),
      ),
    see('GuideNode/cover'),
    wait(3),
  ] satisfies Stops[string];

export default {
  'guide/GuideNode': at('Click_Onhook'),
  'guide/GuideNode-edge': at('Click_Sign'),
  'guide/RandomNameView': [open('RandomNameView')],
} satisfies Stops;
