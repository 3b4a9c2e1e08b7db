/** The list of applicants. If it is empty, a hero is shown who has fallen asleep while waiting. */
import { partsOf, prefab } from '#engine';
import { CandyButton, Dialog, Figure, Page } from '#game/common/widgets';
import { CorpsApplicationView } from './CorpsApplicationView';
import { ApplicantRow } from './members/CorpsApplyItem';
import { WellList } from './WellList';

export default prefab(() => {
  const view = partsOf(CorpsApplicationView);
  return (
    <Page name="CorpsApplicationView">
      <CorpsApplicationView parts={view} />
      <Dialog w={650} h={800} y={270} title="LEGION_52" close={[CorpsApplicationView, 'onClickClose']}>
        <WellList list={view.list} item={<ApplicantRow />} x={32} y={70} w={586} h={560} />
        <Figure
          name="nobody"
          ref={view.nobody}
          who="nap"
          x={325}
          y={480}
          scale={0.96}
          shadow={80}
          flip
          active={false}
        />
        <CandyButton
          name="ignoreAll"
          x={32}
          y={658}
          size={[270, 100]}
          paint="red"
          text="LEGION_53"
          click={[CorpsApplicationView, 'onClickAll', 'false']}
        />
        <CandyButton
          name="acceptAll"
          x={316}
          y={658}
          size={[302, 100]}
          text="LEGION_54"
          click={[CorpsApplicationView, 'onClickAll', 'true']}
        />
      </Dialog>
    </Page>
  );
});
