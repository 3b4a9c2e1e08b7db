/** The motto, the list of members, and below it one or two buttons. */
import { partsOf, prefab } from '#engine';
import { CandyButton, color, Dialog, HStack, Icon, Page, Paragraph, Text, Well } from '#game/common/widgets';
import { CorpsMenberView } from './CorpsMenberView';
import { MemberRow } from './members/CorpsMemberItem';
import { WellList } from './WellList';

const INNER = { x: 32, w: 610 };

export default prefab(() => {
  const view = partsOf(CorpsMenberView);
  return (
    <Page name="CorpsMenberView">
      <CorpsMenberView parts={view} />
      <Dialog w={674} h={1106} y={112} title="LEGION_23" close={[CorpsMenberView, 'onClickClose']}>
        <Well {...INNER} y={70} h={122}>
          <Text text="LEGION_24" x={22} y={28} size={24} paint={color.muted} strong />
          <Paragraph name="motto" label={view.noticeLab} x={22} y={61} w={INNER.w - 44} h={70} size={25} />
        </Well>
        <Icon icon="friends" x={54} y={226} size={44} />
        <Text name="count" label={view.countLab} x={84} y={226} size={27} strong />
        <WellList list={view.list} item={<MemberRow />} {...INNER} y={256} h={684} />
        <HStack x={337} y={1014} gap={16}>
          <CandyButton
            name="exit"
            y={-48}
            size={[220, 96]}
            paint="grey"
            mark="exit"
            text="CORPS_LEAVE"
            click={[CorpsMenberView, 'onClickBtnExit']}
          />
          <CandyButton
            name="applications"
            ref={view.applicationsButton}
            dot={view.applicationsRed}
            y={-52}
            size={[374, 104]}
            mark="form"
            text="CORPS_APPLICATIONS"
            click={[CorpsMenberView, 'onClickBtnApplication']}
          />
        </HStack>
      </Dialog>
    </Page>
  );
});
