/** The scroll, a slider, and the time that it saves. */

import { partsOf, prefab } from '#engine';
import { Goods } from '#game/common/cells';
import { UseCounter } from '#game/common/previews/UseCounter';
import { CandyButton, color, Dialog, Flat, HStack, Page, Price, Text, Title } from '#game/common/widgets';
import { BlacksmithSpeedView } from './BlacksmithSpeedView';

export default prefab(() => {
  const view = partsOf(BlacksmithSpeedView);
  return (
    <Page name="BlacksmithSpeedView">
      <BlacksmithSpeedView parts={view} />
      <Dialog h={644} title="TJP_66" close={[BlacksmithSpeedView, 'onClickClose']}>
        <Goods item={view.icon} x={40} y={74} size={132} preview={false} />
        <Text label={view.title} x={196} y={108} size={31} max={380} strong />
        <HStack x={196} y={160} gap={14} anchor="start">
          <Text text="GOODS_XINXI_1" size={27} paint={color.muted} strong />
          <Title label={view.owned} size={29} />
        </HStack>
        <Flat x={22} y={232} w={576} h={230} radius={30} paint={color.paperDeep} />
        <UseCounter counter={view.counter} title={{ text: 'HERO_BUFF_386' }} y={272} />
        <Price name="saved" mark="clock" label={view.time} x={310} y={418} size={34} />
        <CandyButton
          name="use"
          candy={view.useButton}
          text="HERO_USE"
          x={150}
          y={494}
          size={[320, 106]}
          click={[BlacksmithSpeedView, 'onClickUse']}
        />
      </Dialog>
    </Page>
  );
});
