/** A crown that comes down on three cheering heroes. */
import { partsOf, prefab } from '#engine';
import { Blocker, Burst, Confetti, Figure, Icon, Page, Ribbon } from '#game/common/widgets';
import { VipOpenView } from './VipOpenView';

export const bundles = ['kit-banners'];

export default prefab(() => {
  const view = partsOf(VipOpenView);
  return (
    <Page name="VipOpenView">
      <VipOpenView parts={view} />
      <Blocker />
      <Burst paint="#7a49c9" y={560} />
      <Confetti y={40} h={1000} />
      <Icon ref={view.crown} path="images/vip/crown" x={375} y={366} size={300} />
      <Figure who="waddles" x={150} y={890} animation="start" />
      <Figure who="pepper" x={600} y={890} animation="start" flip />
      <Figure who="bella" x={375} y={930} scale={1.15} animation="start" />
      <Ribbon ref={view.banner} x={35} y={960} w={680} h={126} paint="yellow" text="VIP_DESC_12" size={46} />
    </Page>
  );
});
