/** The fallen hero, over the potion that reviving him costs. */
import { partsOf, prefab } from '#engine';
import { HeroHead } from '#game/common/cells';
import { CandyButton, Dialog, Figure, HStack, Icon, Page, Row, Text, Title } from '#game/common/widgets';
import { AbyssHeroReviveView } from './AbyssHeroReviveView';

const close = [AbyssHeroReviveView, 'onClickClose'] as const;
const BUTTON = { y: 344, size: [252, 92] } as const;

export const bundles = ['icons-cells', 'icons-stock'];

export default prefab(() => {
  const view = partsOf(AbyssHeroReviveView);
  return (
    <Page name="AbyssHeroReviveView">
      <AbyssHeroReviveView parts={view} />
      <Dialog w={600} h={476} title="HERO_BUFF_66" close={close} peek={<Figure who="boo" x={480} y={70} scale={0.8} />}>
        <HeroHead item={view.heroNode} x={226} y={70} size={148} />
        <Row x={40} y={238} w={520} h={84} />
        <HStack x={66} y={278} gap={8} anchor="start">
          <Text text="HERO_BUFF_67" size={29} strong />
          <Icon icon="revivalPotion" size={68} />
          <Title string="x1" size={34} />
        </HStack>
        <Text name="remaining" label={view.remainLab} x={534} y={278} size={27} anchor="end" max={230} strong />
        <CandyButton name="cancel" {...BUTTON} x={36} paint="blue" text="HERO_CANCEL" click={close} />
        <CandyButton
          name="confirm"
          {...BUTTON}
          x={312}
          text="COMMON_CONFIRM"
          click={[AbyssHeroReviveView, 'onClickSure']}
          main
        />
      </Dialog>
    </Page>
  );
});
