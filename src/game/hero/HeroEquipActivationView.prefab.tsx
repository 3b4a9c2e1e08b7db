/** The new piece of equipment, large in the middle, over a row with the pieces of all slots. */
import { partsOf, prefab, refs } from '#engine';
import { ArrowRight } from '#game/common/triumph/ChangeRow';
import { Triumph } from '#game/common/triumph/Triumph';
import { At, color, Disc, Flat, HStack, Icon, Page, Slab, Text, Title } from '#game/common/widgets';
import { Piece, PieceCell } from './equipment/PieceCell';
import { Shine } from './flourishes';
import { HeroEquipActivationView } from './HeroEquipActivationView';

export const bundles = ['icons-cells', 'icons-equipment', 'kit-banners'];

export default prefab(() => {
  const view = partsOf(HeroEquipActivationView);
  const row = refs(Piece, 4);
  return (
    <Page name="HeroEquipActivationView">
      <HeroEquipActivationView parts={view} row={row} />
      <Triumph
        paint="#2f9a8a"
        text="EQUIP_1"
        closeHint={view.closeHint}
        hintY={1180}
        close={[HeroEquipActivationView, 'onClickClose']}
      >
        <Disc x={375} y={504} r={176} paint="#fff3b0" opacity={128} />
        <PieceCell name="piece" piece={view.piece} x={260} y={389} size={230}>
          <Shine ref={view.shine} w={230} h={230} radius={40} />
        </PieceCell>
        <At y={762}>
          <Flat ref={view.ring} y={-10} w={128} h={128} radius={28} paint="#fff3b0" />
          {row.map((one, i) => (
            <PieceCell piece={one} x={120 + i * 134} size={108} />
          ))}
        </At>
        <Slab
          ref={view.powerNode}
          x={118}
          y={953}
          w={514}
          h={128}
          radius={44}
          paint="#5a3a8e"
          cutY={8}
          rim={5}
          opacity={0}
        >
          <HStack x={257} y={33} gap={8}>
            <Icon icon="fists" size={44} />
            <Text text="MINING_TIPS21" size={27} paint="#e6d6ff" strong />
          </HStack>
          <Title
            name="oldPower"
            label={view.oldPower}
            x={225}
            y={81}
            size={40}
            max={200}
            anchor="end"
            paint="#d9c6f5"
          />
          <ArrowRight x={257} y={81} size={44} />
          <Title
            name="newPower"
            label={view.newPower}
            x={289}
            y={79}
            size={46}
            max={200}
            anchor="start"
            paint={color.yellow}
          />
        </Slab>
        <At ref={view.fingerSpot} x={500} y={1190} />
      </Triumph>
    </Page>
  );
});
