/** A skill's sign and name, over its upgrades on paper or its levels on a slate. */
import { Label, Node, prefab, ref, refs, ScrollView, Sprite } from '#engine';
import { At, Board, color, Dialog, Icon, List, Page, Paragraph, Scroll, Title } from '#game/common/widgets';
import { BaseList } from '#game/module/BaseList';
import { ExBaseList } from '#game/module/ExBaseList';
import { PetSkillInfoView } from './PetSkillInfoView';
import { LevelRow, type SkillLevel, UpgradeRow } from './skills/PetSkillInfoItem';

export default prefab(() => {
  const [kind, skillName, ActiveSkillDes] = refs(Label, 3);
  const [activeNode, passiveNode, content] = refs(Node, 3);
  const [icon, scrollView] = [ref(Sprite), ref(ScrollView)];
  const [upgrades, PassiveLayout] = [ref(BaseList<SkillLevel>), ref(ExBaseList<SkillLevel>)];
  const level = <LevelRow />;
  return (
    <Page name="PetSkillInfoView">
      <PetSkillInfoView
        {...{ kind, icon, skillName, activeNode, ActiveSkillDes, upgrades, passiveNode, PassiveLayout }}
      />
      <Dialog w={640} h={740} titleLabel={kind} close={[PetSkillInfoView, 'onClickClose']}>
        <Icon sprite={icon} x={96} y={126} size={112} />
        <Title
          label={skillName}
          x={172}
          y={126}
          size={40}
          max={420}
          anchor="start"
          paint={color.ink}
          edge={0}
          drop={0}
        />
        <At ref={activeNode} active={false}>
          <Paragraph name="description" label={ActiveSkillDes} x={36} y={214} w={568} h={130} rich />
          <List list={upgrades} item={<UpgradeRow />} x={28} y={336} w={584} h={360} top={4} left={2} spacing={8} />
        </At>
        <Board ref={passiveNode} x={28} y={204} w={584} h={492} active={false}>
          <At active={false}>{level}</At>
          <Scroll scroll={scrollView} content={content} x={18} y={8} w={548} h={480} />
          <ExBaseList ref={PassiveLayout} item={level} {...{ scrollView, content }} top={8} bottom={8} spacing={12} />
        </Board>
      </Dialog>
    </Page>
  );
});
