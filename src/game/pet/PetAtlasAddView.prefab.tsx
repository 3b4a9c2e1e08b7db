/** The dialog with the list of a pet's bonuses. */
import { partsOf, prefab } from '#engine';
import { BalancedText, color, Dialog, List, Page, Well } from '#game/common/widgets';
import { BonusRow } from './atlas/PetAtlasAddItem';
import { PetAtlasAddView } from './PetAtlasAddView';

export default prefab(() => {
  const view = partsOf(PetAtlasAddView);
  return (
    <Page name="PetAtlasAddView">
      <PetAtlasAddView parts={view} />
      <Dialog h={760} title="CH_XT_22" close={[PetAtlasAddView, 'onClickClose']}>
        <BalancedText text="CH_XT_24" x={310} y={102} w={520} h={76} size={25} paint={color.muted} strong />
        <Well x={28} y={154} w={564} h={556}>
          <List list={view.list} item={<BonusRow />} x={14} y={6} w={536} h={546} top={10} bottom={10} />
        </Well>
      </Dialog>
    </Page>
  );
});
