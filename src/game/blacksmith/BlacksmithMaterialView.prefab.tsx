/** The selected material and its bonus, over all that the player owns. */

import { Layout, partsOf, prefab } from '#engine';
import { Goods } from '#game/common/cells';
import {
  At,
  BalancedText,
  Box,
  CandyButton,
  color,
  Dialog,
  Flat,
  Heading,
  List,
  Page,
  Paragraph,
  Text,
  Title,
  Well,
} from '#game/common/widgets';
import { BlacksmithMaterialView } from './BlacksmithMaterialView';
import { MaterialCell } from './materials/BlacksmithMaterialItem';

export default prefab(() => {
  const view = partsOf(BlacksmithMaterialView);
  return (
    <Page name="BlacksmithMaterialView">
      <BlacksmithMaterialView parts={view} />
      <Dialog h={790} title="TJP_45" close={[BlacksmithMaterialView, 'onClickClose']}>
        <Goods item={view.icon} x={36} y={72} size={140} preview={false} />
        <Title label={view.title} x={200} y={102} size={34} anchor="start" drop={0} max={380} />
        <Paragraph label={view.describe} x={200} y={152} w={384} h={76} size={25} paint={color.muted} strong />
        <Heading text="TJP_43" x={310} y={252} w={548} />
        <Flat x={36} y={282} w={548} h={84} paint="#f6e3b8" />
        <At x={310} y={324}>
          <Layout type="column" />
          <Box ref={view.bonus} x={-274} w={548} h={40}>
            <Text label={view.bonusName} x={30} y={20} size={29} max={320} strong />
            <Title label={view.bonusValue} x={520} y={19} size={32} anchor="end" paint={color.gain} />
          </Box>
          <Box ref={view.remark} x={-274} w={548} h={40}>
            <BalancedText label={view.note} x={274} y={20} w={500} size={28} paint={color.muted} strong />
          </Box>
        </At>
        <Well x={24} y={392} w={572} h={158} />
        <List
          list={view.list}
          item={<MaterialCell />}
          x={26}
          y={396}
          w={568}
          h={152}
          top={28}
          left={11}
          spacingX={14}
          spacingY={22}
          bottom={20}
          grid
        />
        <BalancedText text="TJP_125" x={310} y={584} w={560} size={24} paint={color.muted} />
        <CandyButton
          name="change"
          text="HERO_BUFF_274"
          x={150}
          y={624}
          size={[320, 108]}
          click={[BlacksmithMaterialView, 'onClickChange']}
        />
      </Dialog>
    </Page>
  );
});
