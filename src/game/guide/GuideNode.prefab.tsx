/** The dimming with its hole, the narrator at her counter, and the hand. */
import { BlockInput, HollowOut, Mask, partsOf, prefab, ref, Widget } from '#engine';
import { Narrator } from '#game/common/Narrator';
import { At, Box, color, Flat, Paper, Paragraph, Plate, Slab, Title } from '#game/common/widgets';
import { createFingerAct } from '#game/module/effects/hints';
import { GuideNode } from './GuideNode';
import { GuidePerson } from './GuidePerson';
import { Spotlight, TouchBlocker } from './Spotlight';

export const bundles = ['narrator'];

export default prefab(() => {
  const own = partsOf(Spotlight);
  const person = partsOf(GuidePerson);
  const spotlight = ref(Spotlight);
  return (
    <node name="GuideNode">
      <Widget all={0} />
      <GuideNode spotlight={spotlight} />
      <Spotlight ref={spotlight} parts={own} />
      <node name="mask">
        <Widget all={0} />
        <HollowOut ref={own.shade} color={color.night} alpha={0.72} />
      </node>
      <node name="gate" ref={own.gate}>
        <Widget all={0} />
        <BlockInput />
        <TouchBlocker spotlight={spotlight} />
      </node>
      <node name="cover" ref={own.cover} />
      <At name="TalkItem">
        <GuidePerson ref={own.person} parts={person} />
        <Box x={-375} y={-460} w={750} h={480}>
          <Mask />
          <At x={375} y={460}>
            <At x={-192}>
              <Narrator ref={person.Person} />
            </At>
          </At>
        </Box>
        <At ref={person.TalkBg}>
          <Paper x={-335} w={670} h={196} radius={34} />
          <Plate x={106} y={-22} h={48} padding={26} look={{ paint: '#5b3a8e', radius: 12, cutY: 6, rim: 3 }}>
            <Title text="GUIDE_ROLE" y={-3} size={27} edge={0.14} drop={0} />
          </Plate>
          <Slab x={-345} y={-3} w={690} h={28} radius={13} paint="#d98a45" cutY={9} rim={3} width={6} />
          <Flat x={-305} y={6} w={90} h={4} paint="#f0b070" />
          <Flat x={60} y={6} w={150} h={4} paint="#f0b070" />
          <Paragraph name="line" label={person.TalkLab} x={-296} y={64} w={592} h={124} size={30} rich strong />
        </At>
      </At>
      <At name="FingerItem" ref={own.finger}>
        {createFingerAct('hand')}
      </At>
    </node>
  );
});
