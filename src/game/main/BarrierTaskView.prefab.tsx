/** The dialog of the campaign's running task. */
import { partsOf, prefab } from '#engine';
import { Goods } from '#game/common/cells';
import { At, BalancedText, Bar, CandyButton, Dialog, Icon, Page, Text, Well } from '#game/common/widgets';
import { BarrierTaskView } from './BarrierTaskView';
import { Hand } from './home/Hand';

const ALONE = { x: 145, size: [330, 104], main: true } as const;
const PAIRED = [262, 100] as const;

export default prefab(() => {
  const view = partsOf(BarrierTaskView);
  const claim = { name: 'claim', text: 'COMMON_GET', click: [BarrierTaskView, 'onClickGet'] } as const;
  return (
    <Page name="BarrierTaskView">
      <BarrierTaskView parts={view} />
      <Dialog h={560} title="COMMON_TASK" close={[BarrierTaskView, 'onClickClose']}>
        <Icon icon="flag" x={78} y={112} size={78} />
        <BalancedText
          name="goal"
          label={view.taskDesc}
          x={134}
          y={114}
          w={446}
          h={96}
          size={30}
          anchor="start"
          strong
        />
        <Bar name="progress" bar={view.proBar} label={view.proLab} x={40} y={176} w={540} h={40} paint="yellow" />
        <Well x={40} y={244} w={540} h={146} />
        <Goods item={view.reward} x={188} y={257} size={120} />
        <Text label={view.rwdLab} x={336} y={318} size={44} max={230} strong />
        <CandyButton
          name="go"
          ref={view.goNode}
          {...ALONE}
          y={412}
          text="TASK_GO"
          click={[BarrierTaskView, 'onClickGo']}
        />
        <At ref={view.getNode} y={412}>
          <At ref={view.videoNode}>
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
          <At ref={view.noVideoNode}>
            <CandyButton {...claim} {...ALONE} />
            <Hand ref={view.hand} x={340} y={60} active={false} />
          </At>
        </At>
      </Dialog>
    </Page>
  );
});
