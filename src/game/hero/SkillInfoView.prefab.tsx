/** The dialog about a skill. */
import { partsOf, prefab, ref, refs } from '#engine';
import { At, Dialog, Even, Icon, Page, TapToClose } from '#game/common/widgets';
import { SkillInfoView } from './SkillInfoView';
import { SkillSummary } from './skill/SkillSummary';
import { UpgradeLine, UpgradeRow } from './skill/UpgradeLine';

export default prefab(() => {
  const [summary, lines] = [ref(SkillSummary), refs(UpgradeLine, 2)];
  const own = partsOf(SkillSummary);
  return (
    <Page name="SkillInfoView">
      <SkillInfoView summary={summary} lines={lines} />
      <Dialog y={352} w={650} h={566} titleLabel={own.nameLab} anywhere={[SkillInfoView, 'onClickClose']}>
        <At>
          <SkillSummary ref={summary} parts={own} />
          <Icon sprite={own.icon} x={106} y={150} size={146} />
          <Even name="description" label={own.descLab} x={200} y={150} w={414} h={170} size={27} anchor="start" rich />
        </At>
        {lines.map((line, i) => (
          <UpgradeRow name={`upgrade${i + 1}`} line={line} x={32} y={256 + i * 134} w={586} />
        ))}
      </Dialog>
      <TapToClose y={968} />
    </Page>
  );
});
