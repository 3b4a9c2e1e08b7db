/** The question before a search. */
import { prefab } from '#engine';
import { BalancedText, Figure, Page, Question } from '#game/common/widgets';
import { MineSearchTipView } from './MineSearchTipView';

export default prefab(() => (
  <Page name="MineSearchTipView">
    <MineSearchTipView />
    <Question
      y={490}
      title="MINING_TIPS38"
      peek={<Figure who="meg" x={121} y={60} scale={0.86} />}
      confirm={[MineSearchTipView, 'onClickSure']}
      yes="MINING_TIPS39"
      no="MINING_TIPS40"
      hasClose
      main
    >
      <BalancedText text="MINING_TIPS16" x={300} y={156} w={500} h={170} size={30} />
    </Question>
  </Page>
));
