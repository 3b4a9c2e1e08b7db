/** The question, its price, and a box to tick. */

import { partsOf, prefab } from '#engine';
import { getRwdPath } from '#game/common/utils/goodsPictures';
import { BalancedText, Checkbox, color, Flat, HStack, Icon, Page, Question, Text, Title } from '#game/common/widgets';
import { BlacksmithRefreshView } from './BlacksmithRefreshView';
import { PeekingSmith } from './parts/PeekingSmith';

export default prefab(() => {
  const view = partsOf(BlacksmithRefreshView);
  return (
    <Page name="BlacksmithRefreshView">
      <BlacksmithRefreshView parts={view} />
      <Question h={472} title="TJP_4" confirm={[BlacksmithRefreshView, 'onClickConfirm']} peek={<PeekingSmith />}>
        <BalancedText text="TJP_77" x={300} y={104} w={500} size={32} strong />
        <Flat x={210} y={142} w={180} h={84} radius={26} paint={color.paperDeep} />
        <Icon path={getRwdPath('refresh')} x={262} y={184} size={74} />
        <Title string="x1" x={306} y={184} size={36} anchor="start" />
        <HStack x={300} y={274} gap={12}>
          <Checkbox name="noTip" y={-26} choice={view.noTip} click={[BlacksmithRefreshView, 'onClickToggle']} />
          <Text text="TJP_76" max={440} />
        </HStack>
      </Question>
    </Page>
  );
});
