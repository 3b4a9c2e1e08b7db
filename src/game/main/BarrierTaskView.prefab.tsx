/** The dialog of the campaign's running task. */
import { Label, Node, prefab, ref, refs } from '#engine';
import { CommonRewardItem, Goods } from '#game/common/cells';
import { At, Bar, CandyButton, Dialog, Even, Icon, Page, Text, Well } from '#game/common/widgets';
import { MaskProgress } from '#game/module/MaskProgress';
import { BarrierTaskView } from './BarrierTaskView';
import { Hand } from './home/Hand';

const ALONE = { x: 145, size: [330, 104], main: true } as const;
const PAIRED = [262, 100] as const;

export default prefab(() => {
  const [taskDesc, proLab, rwdLab] = refs(Label, 3);
  const [goNode, getNode, videoNode, noVideoNode, hand] = refs(Node, 5);
  const [proBar, reward] = [ref(MaskProgress), ref(CommonRewardItem)];
  const claim = { name: 'claim', text: 'COMMON_GET', click: [BarrierTaskView, 'onClickGet'] } as const;
  return (
    <Page name="BarrierTaskView">
      <BarrierTaskView
        {...{ taskDesc, proBar, proLab, reward, rwdLab, goNode, getNode, videoNode, noVideoNode, hand }}
      />
      <Dialog h={560} title="COMMON_TASK" close={[BarrierTaskView, 'onClickClose']}>
        <Icon icon="flag" x={78} y={112} size={78} />
        <Even name="goal" label={taskDesc} x={134} y={114} w={446} h={96} size={30} anchor="start" strong />
        <Bar name="progress" bar={proBar} label={proLab} x={40} y={176} w={540} h={40} paint="yellow" />
        <Well x={40} y={244} w={540} h={146} />
        <Goods item={reward} x={188} y={257} size={120} />
        <Text label={rwdLab} x={336} y={318} size={44} max={230} strong />
        <CandyButton name="go" ref={goNode} {...ALONE} y={412} text="TASK_GO" click={[BarrierTaskView, 'onClickGo']} />
        <At ref={getNode} y={412}>
          <At ref={videoNode}>
            <CandyButton {...claim} x={40} size={PAIRED} paint="blue" />
            <CandyButton
              {...claim}
              name="double"
              x={318}
              size={PAIRED}
              mark="camera"
              click={[BarrierTaskView, 'onClickGetDouble']}
              main
            />
          </At>
          <At ref={noVideoNode}>
            <CandyButton {...claim} {...ALONE} />
            <Hand ref={hand} x={340} y={60} active={false} />
          </At>
        </At>
      </Dialog>
    </Page>
  );
});
