/** The hunt's rules; each kind of cell stands beside its colour. */
import { prefab } from '#engine';
import { At, Dialog, Page, Paragraph, qualityColor, Scroll, Slab, Text, Well } from '#game/common/widgets';
import { NationalDayLotteryHelpView } from './NationalDayLotteryHelpView';

const WELL = { x: 32, y: 70, w: 556, h: 720 };
const RULES = [
  { text: 'activity_national28', y: 40, h: 104 },
  { text: 'activity_national29', y: 158, h: 138 },
  { text: 'activity_national30', y: 310, h: 104 },
  { text: 'activity_national31', y: 428, h: 72 },
];
const ODDS = [
  { text: 'activity_national34', quality: 2 },
  { text: 'activity_national35', quality: 3 },
  { text: 'activity_national36', quality: 5 },
];

export default prefab(() => (
  <Page name="NationalDayLotteryHelpView">
    <NationalDayLotteryHelpView />
    <Dialog h={WELL.h + 120} title="COMMON_RULE_TITLE" close={[NationalDayLotteryHelpView, 'onClickClose']}>
      <Well {...WELL} />
      <Scroll {...WELL} length={WELL.h}>
        {RULES.map((rule) => (
          <Paragraph {...rule} x={28} w={500} />
        ))}
        <Text text="activity_national32" x={28} y={516} strong />
        {ODDS.map(({ text, quality }, i) => (
          <At x={28} y={570 + i * 46}>
            <Slab y={-16} w={32} h={32} radius={10} paint={qualityColor[quality]} cut={4} width={4} />
            <Text text={text} x={50} strong />
          </At>
        ))}
      </Scroll>
    </Dialog>
  </Page>
));
