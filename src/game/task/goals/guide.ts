/** The two parts of the tutorial on the page of goals: one claims a goal, the other goes on to the next. */
import { tutorial } from '#game/module/services/tutorial';

const VISITS = [
  ['Click_Statue_1', 'Statue_Btn_1', 'Statue_Btn_2'],
  ['Click_Statue_2', 'Statue_Btn_3', 'Statue_Btn_4'],
] as const;

export function guideThroughGoals({ canClaim }: { canClaim: boolean }) {
  const due = tutorial.getGuideStep('GuideFirst');
  const visit = VISITS.find((steps) => steps.some((step) => step === due));
  if (!visit) return;
  const step = canClaim ? visit[1] : visit[2];
  if (step !== due) tutorial.setGuideStep('GuideFirst', step);
  tutorial.showGuide('GuideFirst', step);
}
