/** The dialog that evolves many heroes at once. */
import { partsOf, prefab } from '#engine';
import { At, BalancedText, CandyButton, color, Dialog, Icon, List, Note, Page, Well } from '#game/common/widgets';
import { HeroLevelUpView } from './HeroLevelUpView';
import { BatchRow } from './stars/HeroLevelUpItem';

export default prefab(() => {
  const view = partsOf(HeroLevelUpView);
  const listHeight = 700;
  return (
    <Page name="HeroLevelUpView">
      <HeroLevelUpView parts={view} />
      <Dialog y={150} w={706} h={1080} title="EVOLUTION_1" close={[HeroLevelUpView, 'onClickClose']}>
        <BalancedText text="EVOLUTION_2" x={353} y={96} w={560} h={76} size={25} paint={color.muted} />
        <Well x={28} y={142} w={650} h={listHeight} />
        <List
          list={view.list}
          x={31}
          y={147}
          w={644}
          h={listHeight - 8}
          radius={22}
          top={9}
          bottom={9}
          item={<BatchRow w={622} />}
        />
        <At name="nothing" ref={view.NullNode} x={353}>
          <Icon icon="violetStar" y={450} size={130} />
          <BalancedText text="EVOLUTION_7" y={560} w={480} size={30} paint={color.muted} strong />
        </At>
        <Note name="statueExp" label={view.ExpLabel} x={353} y={880} size={25} max={600} rich />
        <CandyButton
          name="evolveAll"
          x={173}
          y={920}
          size={[360, 112]}
          mark="violetStar"
          text="EVOLUTION_4"
          candy={view.BtnLevelUp}
          click={[HeroLevelUpView, 'onClickBtnAllLevelUp']}
          main
        />
      </Dialog>
    </Page>
  );
});
