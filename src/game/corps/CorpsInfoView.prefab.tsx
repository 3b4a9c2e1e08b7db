/** Banner and numbers, the motto, the members, and the way in. */
import { Label, Node, prefab, ref, refs } from '#engine';
import { Candy, CandyButton, color, Dialog, Icon, Page, Paragraph, Text, Title, Well } from '#game/common/widgets';
import { BaseList } from '#game/module/BaseList';
import { Banner, CorpsBanner } from './Banner';
import { CorpsInfoView } from './CorpsInfoView';
import { MemberRow } from './members/CorpsMemberItem';
import { WellList } from './WellList';

const INNER = { x: 32, w: 610 };

export default prefab(() => {
  const [nameLab, levelLab, idLab, memberLab, noticeLab, joinLab] = refs(Label, 6);
  const [banner, joinButton, lists, wells] = [ref(CorpsBanner), ref(Candy), refs(BaseList, 2), refs(Node, 2)];
  return (
    <Page name="CorpsInfoView">
      <CorpsInfoView
        {...{ banner, nameLab, levelLab, idLab, memberLab, noticeLab, lists, wells, joinButton, joinLab }}
      />
      <Dialog w={674} h={1046} y={144} title="LEGION_26" close={[CorpsInfoView, 'onClickClose']}>
        <Banner banner={banner} x={INNER.x} y={66} size={150} />
        <Title name="name" label={nameLab} x={204} y={98} size={38} anchor="start" max={400} />
        <Title label={levelLab} x={204} y={150} size={32} anchor="start" paint={color.gold} />
        <Text label={idLab} x={316} y={150} size={25} paint={color.muted} strong />
        <Icon icon="friends" x={222} y={196} size={42} />
        <Text label={memberLab} x={250} y={196} paint={color.muted} strong />
        <Well {...INNER} y={238} h={118}>
          <Text text="LEGION_27" x={22} y={26} size={24} paint={color.muted} strong />
          <Paragraph name="motto" label={noticeLab} x={22} y={58} w={INNER.w - 44} h={70} size={25} />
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
          candy={joinButton}
          label={joinLab}
          x={177}
          y={880}
          size={[320, 110]}
          click={[CorpsInfoView, 'onClickBtnJoin']}
        />
      </Dialog>
    </Page>
  );
});
