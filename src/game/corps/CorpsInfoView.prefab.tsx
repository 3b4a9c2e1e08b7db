/** Banner and numbers, the motto, the members, and the button to join. */
import { Node, partsOf, prefab, refs } from '#engine';
import { CandyButton, color, Dialog, Icon, Page, Paragraph, Text, Title, Well } from '#game/common/widgets';
import { BaseList } from '#game/module/BaseList';
import { Banner } from './Banner';
import { CorpsInfoView } from './CorpsInfoView';
import { MemberRow } from './members/CorpsMemberItem';
import { WellList } from './WellList';

const INNER = { x: 32, w: 610 };

export default prefab(() => {
  const view = partsOf(CorpsInfoView);
  const [lists, wells] = [refs(BaseList, 2), refs(Node, 2)];
  return (
    <Page name="CorpsInfoView">
      <CorpsInfoView parts={view} lists={lists} wells={wells} />
      <Dialog w={674} h={1046} y={144} title="LEGION_26" close={[CorpsInfoView, 'onClickClose']}>
        <Banner banner={view.banner} x={INNER.x} y={66} size={150} />
        <Title name="name" label={view.nameLab} x={204} y={98} size={38} anchor="start" max={400} />
        <Title label={view.levelLab} x={204} y={150} size={32} anchor="start" paint={color.gold} />
        <Text label={view.idLab} x={316} y={150} size={25} paint={color.muted} strong />
        <Icon icon="friends" x={222} y={196} size={42} />
        <Text label={view.memberLab} x={250} y={196} paint={color.muted} strong />
        <Well {...INNER} y={238} h={118}>
          <Text text="LEGION_27" x={22} y={26} size={24} paint={color.muted} strong />
          <Paragraph name="motto" label={view.noticeLab} x={22} y={58} w={INNER.w - 44} h={70} size={25} />
        </Well>
        {[484, 624].map((h, index) => (
          <WellList
            ref={wells[index]}
            list={lists[index]}
            item={<MemberRow />}
            {...INNER}
            y={372}
            h={h}
            active={false}
          />
        ))}
        <CandyButton
          name="join"
          candy={view.joinButton}
          label={view.joinLab}
          x={177}
          y={880}
          size={[320, 110]}
          click={[CorpsInfoView, 'onClickBtnJoin']}
        />
      </Dialog>
    </Page>
  );
});
