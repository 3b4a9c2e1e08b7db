/** The dialog that sells the luxury track. */
import { partsOf, prefab } from '#engine';
import { PassOffer } from '#game/common/events';
import { color, DarkBar, Page, Price, Text } from '#game/common/widgets';
import { NewYearBPUnlockView as View } from './NewYearBPUnlockView';

export default prefab(() => {
  const view = partsOf(View);
  return (
    <Page name="NewYearBPUnlockView">
      <View parts={view} />
      <PassOffer
        title="mining_21"
        list={view.list}
        price={view.price}
        room={130}
        buy={[View, 'onClickBtnBuy']}
        close={[View, 'onClickClose']}
      >
        <DarkBar x={70} y={456} w={480} h={104} radius={34} alpha={0.86} />
        <Text text="CJ_HD42" x={220} y={507} size={29} anchor="middle" max={250} paint={color.paper} strong />
        <Price mark="passPoint" label={view.scoreLab} x={436} y={508} size={38} />
      </PassOffer>
    </Page>
  );
});
