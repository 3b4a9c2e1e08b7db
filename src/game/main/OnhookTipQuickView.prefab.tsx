/** The dialog that offers a quick patrol. */
import { partsOf, prefab } from '#engine';
import {
  At,
  BalancedText,
  CandyButton,
  color,
  Dialog,
  Figure,
  HStack,
  Icon,
  inkOn,
  Page,
  PaidButton,
  Pill,
  Text,
  Title,
  Top,
} from '#game/common/widgets';
import { OnhookTipQuickView } from './OnhookTipQuickView';

const BUTTON = [264, 100] as const;
const FACE = { x: 132, y: 44 };

export default prefab(() => {
  const view = partsOf(OnhookTipQuickView);
  const faces = [
    <HStack {...FACE} name="free" ref={view.AdBtnNor} gap={6}>
      <Icon icon="camera" size={60} />
      <Title text="SHOP_FREE" size={40} ink={inkOn('green')} max={126} />
    </HStack>,
    <At name="vip" ref={view.AdBtnVip}>
      <Title {...FACE} text="VIP_PRIVILEGE" size={40} ink={inkOn('green')} max={196} />
      <Icon icon="crown" x={32} y={2} size={62} turn={-14} />
    </At>,
    <Title {...FACE} name="cooldown" label={view.AdRemainLab} size={26} max={220} />,
  ];
  return (
    <Page name="OnhookTipQuickView">
      <Dialog
        y={520}
        h={420}
        title="YIXZH_8"
        close={[OnhookTipQuickView, 'onClickClose']}
        peek={<Figure who="waddles" animation="walk" x={310} y={40} scale={0.86} />}
      >
        <BalancedText name="description" label={view.Des} x={310} y={128} w={540} h={90} size={30} rich />
        <Text
          name="remaining"
          label={view.RemainLab}
          x={310}
          y={200}
          size={25}
          anchor="middle"
          paint={color.muted}
          max={540}
        />
        <PaidButton
          name="byDiamonds"
          amount={{ label: view.PriceLab }}
          mark="gem"
          x={36}
          y={258}
          size={BUTTON}
          click={[OnhookTipQuickView, 'onClickBtnDiamond']}
        />
        <CandyButton
          name="byVideo"
          candy={view.AdBtn}
          face={faces}
          x={320}
          y={258}
          size={BUTTON}
          click={[OnhookTipQuickView, 'onClickBtnVideo']}
        />
      </Dialog>
      <Top ref={view.TopNode}>
        <Pill
          name="diamonds"
          mark="gem"
          x={558}
          y={70}
          rolling={view.diamondLab}
          click={[OnhookTipQuickView, 'onClickDiamonds']}
        />
      </Top>
      <OnhookTipQuickView parts={view} />
    </Page>
  );
});
