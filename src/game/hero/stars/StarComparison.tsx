/** A hero now and with its next star: two heads, and what grows. */
import { Component, Label, type Ref, refs } from '#engine';
import { HeroHead, HeroItem, headRecord } from '#game/common/cells';
import { ArrowRight, ChangeRow } from '#game/common/triumph/ChangeRow';
import { At, type Placed } from '#game/common/widgets';
import { Data } from '#game/data/Data';
import { getHeroInfoById, getHeroStarupInfoByLvQuality } from '#game/data/lookups/heroes';
import type { Hero } from '#game/data/records';
import { i18n } from '#game/i18n/i18n';
import { write } from '#game/i18n/i18nUtil';
import { attackOf, attributeOf } from '../attributes/attributeText';

export interface StarUpData {
  nowData: Hero;
  nextData: Hero;
}

const ROWS = [
  { name: 'rating', mark: 'fist', text: 'HERO_XINXI_36' },
  { name: 'attackGrowth', mark: 'sword', text: 'HERO_XINXI_37' },
  { name: 'lifeGrowth', mark: 'heart', text: 'HERO_XINXI_38' },
];

export function showHead(head: HeroItem, uuid: number, star: number) {
  const record = headRecord(uuid, { level: Data.TeamData.level, star });
  if (record) head.data = record;
}

export class StarComparison extends Component {
  heads: HeroItem[] = [];
  /** The values before and after, in the order of `ROWS`. */
  before: Label[] = [];
  after: Label[] = [];

  show({ nowData, nextData }: StarUpData) {
    const quality = getHeroInfoById(nowData.uuid)?.quality ?? 1;
    const growth = ({ star }: Hero) => getHeroStarupInfoByLvQuality(star, quality)?.heroGrow ?? '';
    const grown = (nameKey: string, read: (hero: Hero) => { num: number }) => () =>
      `${growth(nextData)}(${i18n.t(nameKey)}+${Math.round(read(nextData).num - read(nowData).num)})`;
    const values: [number | string, () => string][] = [
      [nowData.power, () => String(nextData.power)],
      [growth(nowData), grown('HERO_XINXI_1', attackOf)],
      [growth(nowData), grown('HERO_XINXI_2', (hero) => attributeOf(hero, 'life'))],
    ];
    showHead(this.heads[0], nowData.uuid, nowData.star);
    showHead(this.heads[1], nowData.uuid, nextData.star);
    values.forEach(([before, after], i) => {
      this.before[i].string = String(before);
      write(this.after[i], after);
    });
  }
}

interface ComparisonProps extends Placed {
  comparison: Ref<StarComparison>;
  headSize: number;
  /** The distance from the heads' upper edge to the first row. */
  rowsY: number;
}

/** The comparison, with x in its middle and y at the upper edge of the heads. */
export function Comparison({ comparison, headSize, rowsY, ...at }: ComparisonProps) {
  const [heads, before, after] = [refs(HeroItem, 2), refs(Label, ROWS.length), refs(Label, ROWS.length)];
  return (
    <At {...at}>
      <StarComparison ref={comparison} heads={heads} before={before} after={after} />
      <HeroHead item={heads[0]} x={-headSize - 58} size={headSize} />
      <ArrowRight y={headSize / 2} size={76} />
      <HeroHead item={heads[1]} x={58} size={headSize} />
      {ROWS.map((row, i) => (
        <ChangeRow {...row} x={-308} y={rowsY + i * 84} w={616} before={before[i]} after={after[i]} />
      ))}
    </At>
  );
}
