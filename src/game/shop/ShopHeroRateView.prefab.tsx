/** A row for each quality, in its colour. */
import { Label, prefab, refs } from '#engine';
import { Dialog, Icon, light, Page, qualityColor, Slab, Text, Title } from '#game/common/widgets';
import { Data } from '#game/data/Data';
import { ShopHeroRateView } from './ShopHeroRateView';

const NAMES = ['HERO_XINXI_30', 'HERO_XINXI_31', 'HERO_XINXI_32', 'HERO_XINXI_33', 'HERO_XINXI_34'];
const CARDS = ['cardWhite', 'cardBlue', 'cardViolet', 'cardGold', 'cardRed'];

export default prefab(() => {
  // A server without mythic heroes sends only four rates.
  const names = NAMES.slice(0, Data.recruitWeightsConfig[0]?.weight.length);
  const weights = refs(Label, names.length);
  return (
    <Page name="ShopHeroRateView">
      <ShopHeroRateView weightLabArr={weights} />
      <Dialog h={108 + names.length * 102} title="HERO_BUFF_454" close={[ShopHeroRateView, 'onClickClose']}>
        {names.map((text, i) => (
          <Slab
            x={38}
            y={74 + i * 102}
            w={544}
            h={88}
            radius={26}
            paint={light(qualityColor[i + 1], 0.55)}
            cutY={7}
            width={4.5}
          >
            <Icon icon={CARDS[i]} x={48} y={41} size={62} />
            <Text text={text} x={90} y={41} size={29} max={270} strong />
            <Title name="weight" label={weights[i]} x={516} y={41} size={36} anchor="end" />
          </Slab>
        ))}
      </Dialog>
    </Page>
  );
});
