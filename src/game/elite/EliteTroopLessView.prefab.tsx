/** The dialog that asks whether to fight with an incomplete troop. */
import { prefab } from '#engine';
import { BalancedText, Figure, Page, Question } from '#game/common/widgets';
import { EliteTroopLessView } from './EliteTroopLessView';

export default prefab(() => (
  <Page name="EliteTroopLessView">
    <EliteTroopLessView />
    <Question
      y={490}
      title="MINING_TIPS38"
      peek={<Figure who="ladle" x={121} y={60} scale={0.86} />}
      confirm={[EliteTroopLessView, 'onClickSure']}
      cancel={[EliteTroopLessView, 'onClickClose']}
      hasClose
      main
    >
      <BalancedText text="Elite_12" x={300} y={156} w={500} h={170} size={30} />
    </Question>
  </Page>
));
