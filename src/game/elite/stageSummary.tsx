/** A stage's stars and conditions in the preview, placed from the dialog's corner. */
import { At } from '#game/common/widgets';
import type { EliteStageRow } from '#game/data/tables';
import { conditionsMet, starsOf } from './stages';
import { BigStars, Condition } from './stars';

export const INNER = { x: 34, w: 592 };

export const stageSummary = ({ id, threeStarsCondition }: EliteStageRow) => (
  <At>
    <BigStars x={416} y={172} size={84} won={starsOf(id)} />
    {threeStarsCondition.map((condition, line) => (
      <Condition {...INNER} id={condition} isMet={conditionsMet(id).includes(condition)} y={536 + line * 72} h={64} />
    ))}
  </At>
);
