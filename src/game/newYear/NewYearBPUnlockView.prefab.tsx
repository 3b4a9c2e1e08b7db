/** The dialog that sells the luxury track. */
import { Label, prefab, ref, refs } from '#engine';
import { PassOffer } from '#game/common/events';
import type { GoodsEntry } from '#game/common/utils/rewardLists';
import { color, Dark, Page, Price, Text } from '#game/common/widgets';
import { BaseList } from '#game/module/BaseList';
import { NewYearBPUnlockView as View } from './NewYearBPUnlockView';

export default prefab(() => {
  const [[price, scoreLab], list] = [refs(Label, 2), ref(BaseList<GoodsEntry>)];
  return (
    <Page name="NewYearBPUnlockView">
      <View {...{ price, scoreLab, list }} />
      <PassOffer
        title="mining_21"
        {...{ list, price }}
        room={130}
        buy={[View, 'onClickBtnBuy']}
        close={[View, 'onClickClose']}
      >
        <Dark x={70} y={456} w={480} h={104} radius={34} alpha={0.86} />
        <Text text="CJ_HD42" x={220} y={507} size={29} anchor="middle" max={250} paint={color.paper} strong />
        <Price mark="passPoint" label={scoreLab} x={436} y={508} size={38} />
      </PassOffer>
    </Page>
  );
});
