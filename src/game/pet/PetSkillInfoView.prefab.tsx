/** A skill's sign and name, over its upgrades on paper or its levels on a slate. */
import { Node, partsOf, prefab, ref, ScrollView } from '#engine';
import { At, Board, color, Dialog, Icon, List, Page, Paragraph, Scroll, Title } from '#game/common/widgets';
import { ExBaseList } from '#game/module/ExBaseList';
import { PetSkillInfoView } from './PetSkillInfoView';
import { LevelRow, UpgradeRow } from './skills/PetSkillInfoItem';

export default prefab(() => {
  const view = partsOf(PetSkillInfoView);
  const content = ref(Node);
  const scrollView = ref(ScrollView);
  const level = <LevelRow />;
  return (
    <Page name="PetSkillInfoView">
      <PetSkillInfoView parts={view} />
      <Dialog w={640} h={740} titleLabel={view.kind} close={[PetSkillInfoView, 'onClickClose']}>
        <Icon sprite={view.icon} x={96} y={126} size={112} />
        <Title
          label={view.skillName}
          x={172}
          y={126}
          size={40}
          max={420}
          anchor="start"
          paint={color.ink}
          edge={0}
          drop={0}
          rich
        />
        <At ref={view.activeNode} active={false}>
          <Paragraph name="description" label={view.ActiveSkillDes} x={36} y={214} w={568} h={130} rich />
          <List
            list={view.upgrades}
            item={<UpgradeRow />}
            x={28}
            y={336}
            w={584}
            h={360}
            top={4}
            left={2}
            spacing={8}
          />
        </At>
        <Board ref={view.passiveNode} x={28} y={204} w={584} h={492} active={false}>
          <At active={false}>{level}</At>
          <Scroll scroll={scrollView} content={content} x={18} y={8} w={548} h={480} />
          <ExBaseList
            ref={view.PassiveLayout}
            item={level}
            scrollView={scrollView}
            content={content}
            top={8}
            bottom={8}
            spacing={12}
          />
        </Board>
      </Dialog>
    </Page>
  );
});
