/** The dialog about an artifact. */
import { Label, Node, partsOf, prefab, refs, Sprite } from '#engine';
import { Goods } from './cells';
import { LUCK_LINE, PANEL_WITHOUT_LUCK, PreviewGoodsArtifact } from './PreviewGoodsArtifact';
import { FramedFace } from './previews/HeroFace';
import { INNER } from './previews/ItemHead';
import { SkillPlate } from './previews/SkillField';
import { At, color, Dialog, Heading, Icon, Page, Row, Text, Title } from './widgets';

const LUCK_ROWS = 4;

export const bundles = ['dialogs'];

export default prefab(() => {
  const own = partsOf(PreviewGoodsArtifact);
  const [luckRows, stones, luck] = [refs(Node, LUCK_ROWS), refs(Sprite, LUCK_ROWS), refs(Label, LUCK_ROWS)];
  return (
    <Page name="PreviewGoodsArtifact">
      <PreviewGoodsArtifact parts={own} luckRows={luckRows} OtherPropIcons={stones} OtherPropLabs={luck} />
      <Dialog
        ref={own.panel}
        h={PANEL_WITHOUT_LUCK + LUCK_LINE}
        title="HERO_BUFF_484"
        close={[PreviewGoodsArtifact, 'onClickClose']}
        stretched={<SkillPlate field={own.skill} />}
      >
        <Goods item={own.icon} x={INNER.x + 8} y={74} size={140} preview={false} />
        <Title name="name" label={own.nameLab} x={214} y={100} size={34} anchor="start" />
        <Text text="HERO_BUFF_485" x={214} y={144} size={24} paint={color.muted} max={250} />
        <Text name="mainAttribute" label={own.MainPropLab} x={214} y={184} size={32} max={250} strong />
        <At name="wearer" ref={own.HeroNode}>
          <FramedFace face={own.wearer} x={474} y={84} size={100} />
          <Text text="HERO_BUFF_488" x={524} y={204} size={23} anchor="middle" paint={color.muted} max={116} strong />
        </At>
        <Heading text="HERO_BUFF_486" x={310} y={252} w={INNER.w} />
        <At name="luck" x={INNER.x} y={278}>
          <Row ref={own.noneRow} w={INNER.w} h={60}>
            <Text text="LEGION_104" x={INNER.w / 2} y={27} size={25} paint={color.muted} anchor="middle" />
          </Row>
          {luckRows.map((row, i) => (
            <Row ref={row} x={(i % 2) * 278} y={Math.floor(i / 2) * LUCK_LINE} w={270} h={60}>
              <Icon sprite={stones[i]} x={28} y={27} size={36} />
              <Text label={luck[i]} x={50} y={27} size={25} max={212} strong />
            </Row>
          ))}
        </At>
      </Dialog>
    </Page>
  );
});
