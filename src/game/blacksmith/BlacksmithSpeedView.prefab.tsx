/** The scroll, a slider, and the time that it saves. */

import { Label, prefab, ref, refs } from '#engine';
import { CommonRewardItem, Goods } from '#game/common/cells';
import { UseCount, UseCounter } from '#game/common/previews/UseCounter';
import { Candy, CandyButton, color, Dialog, Flat, Line, Page, Price, Text, Title } from '#game/common/widgets';
import { BlacksmithSpeedView } from './BlacksmithSpeedView';

export default prefab(() => {
  const [[title, owned, time], icon, counter, useButton] = [
    refs(Label, 3),
    ref(CommonRewardItem),
    ref(UseCount),
    ref(Candy),
  ];
  return (
    <Page name="BlacksmithSpeedView">
      <BlacksmithSpeedView {...{ icon, title, owned, counter, time, useButton }} />
      <Dialog h={644} title="TJP_66" close={[BlacksmithSpeedView, 'onClickClose']}>
        <Goods item={icon} x={40} y={74} size={132} preview={false} />
        <Text label={title} x={196} y={108} size={31} max={380} strong />
        <Line x={196} y={160} gap={14} anchor="start">
          <Text text="GOODS_XINXI_1" size={27} paint={color.muted} strong />
          <Title label={owned} size={29} />
        </Line>
        <Flat x={22} y={232} w={576} h={230} radius={30} paint={color.paperDeep} />
        <UseCounter counter={counter} title={{ text: 'HERO_BUFF_386' }} y={272} />
        <Price name="saved" mark="clock" label={time} x={310} y={418} size={34} />
        <CandyButton
          name="use"
          candy={useButton}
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
