/** The dialog about a skill. */
import { partsOf, prefab, refs } from '#engine';
import { At, BalancedText, Dialog, Icon, Page, TapToClose } from '#game/common/widgets';
import { SkillInfoView } from './SkillInfoView';
import { SkillSummary } from './skill/SkillSummary';
import { UpgradeLine, UpgradeRow } from './skill/UpgradeLine';

export default prefab(() => {
  const view = partsOf(SkillInfoView);
  const lines = refs(UpgradeLine, 2);
  const summary = partsOf(SkillSummary);
  return (
    <Page name="SkillInfoView">
      <SkillInfoView parts={view} lines={lines} />
      <Dialog y={352} w={650} h={566} titleLabel={summary.nameLab} anywhere={[SkillInfoView, 'onClickClose']}>
        <At>
          <SkillSummary ref={view.summary} parts={summary} />
          <Icon sprite={summary.icon} x={106} y={150} size={146} />
          <BalancedText
            name="description"
            label={summary.descLab}
            x={200}
            y={150}
            w={414}
            h={170}
            size={27}
            anchor="start"
            rich
          />
        </At>
        {lines.map((line, i) => (
          <UpgradeRow name={`upgrade${i + 1}`} line={line} x={32} y={256 + i * 134} w={586} />
        ))}
      </Dialog>
      <TapToClose y={968} />
    </Page>
  );
});
