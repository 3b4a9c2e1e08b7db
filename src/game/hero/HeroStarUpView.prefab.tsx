/** The dialog in which a hero gains a star. */
import { partsOf, prefab } from '#engine';
import { CandyButton, Dialog, Heading, HStack, Page, Title, Well } from '#game/common/widgets';
import { HeroStarUpView } from './HeroStarUpView';
import { Shards } from './stars/Shards';
import { Comparison } from './stars/StarComparison';

export default prefab(() => {
  const view = partsOf(HeroStarUpView);
  return (
    <Page name="HeroStarUpView">
      <HeroStarUpView parts={view} />
      <Dialog
        y={190}
        w={680}
        h={960}
        title="PIC_11"
        art="images/lettered/PIC_11"
        close={[HeroStarUpView, 'onClickClose']}
      >
        <Comparison comparison={view.comparison} x={340} y={80} headSize={150} rowsY={234} />
        <Heading text="HERO_XINXI_24" x={340} y={284} w={616} />
        <Heading text="HERO_XINXI_39" x={340} y={608} w={616} />
        <Well x={32} y={638} w={616} h={130} />
        <Shards face={view.face} x={228} y={658} size={92} />
        <HStack name="cost" x={352} y={704} anchor="start">
          <Title name="owned" label={view.owned} size={44} />
          <Title name="price" label={view.needed} size={44} />
        </HStack>
        <CandyButton
          name="confirm"
          x={170}
          y={796}
          size={[340, 108]}
          text="COMMON_CONFIRM"
          click={[HeroStarUpView, 'onClickStarUp']}
          candy={view.confirm}
        />
      </Dialog>
    </Page>
  );
});
