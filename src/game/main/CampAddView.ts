/** What five heroes gain from their camps. Bonuses that the troop has are bright, all others pale. */
import { clamp, type Label, type Node } from '#engine';
import { factionBonuses } from '#game/battle/rules/unit/startBonuses';
import { Data } from '#game/data/Data';
import { getAttrInfoByStr, getCampAddByType, getCampBondagesByNum } from '#game/data/lookups/heroes';
import { type CampLamps, campOf } from '#game/fight/hud/CampLamps';
import { i18n } from '#game/i18n/i18n';
import { write } from '#game/i18n/i18nUtil';
import { ClosableView } from '#game/module/ClosableView';

declare module '#game/module/ViewType' {
  interface ViewData {
    /** The hero ids by their place, 0 for an empty one. */
    CampAddView: number[];
  }
}

export const BOARD_WIDTH = 650;
const EARNED = '#7DF137';
const MISSED = '#A7b9D0';
const GAP = '   ';

const percent = (share: number) => `+${(100 * share).toFixed(1)}%`;
const nameOf = (attribute: string) => i18n.t(getAttrInfoByStr(attribute)?.describe ?? attribute);
const orderOf = (attribute: string) => getAttrInfoByStr(attribute)?.order ?? 0;
const bonusText = (attribute: string, share: number) => `${percent(share)}${GAP}${nameOf(attribute)}`;

export class CampAddView extends ClosableView<number[]> {
  lamps!: CampLamps;
  hasNode!: Node;
  nullNode!: Node;
  totalNum: Label[] = [];
  totalName: Label[] = [];
  /** The bonuses for one, two and more heroes of the same camp. */
  bondagesLab: Label[] = [];
  /** The bonus of each camp, from camp 1 on. */
  campLab: Label[] = [];

  override onOpen() {
    const camps = this.data.map((heroId) => campOf(heroId));
    const headcounts = this.campLab.map((_, i) => camps.filter((camp) => camp === i + 1).length);
    this.hasNode.active = this.data.some(Boolean);
    this.nullNode.active = !this.hasNode.active;
    this.lamps.show(this.data);
    this.showTotals(camps);
    this.bondagesLab.forEach((label, i) => {
      const bond = getCampBondagesByNum(i + 1);
      const bonuses = () =>
        bond?.trammelsAttribute.map((attribute, k) => bonusText(attribute, bond.trammelsNum[k])).join(GAP) ?? '';
      const line = () => i18n.t('ZY_MC_8', { 1: i + 1 }) + bonuses();
      showLine(label, line, { earned: headcounts.includes(i + 1) });
    });
    this.campLab.forEach((label, i) => {
      const gift = getCampAddByType(i + 1);
      const line = () => (gift ? bonusText(gift.campsiteAttribute, gift.campsiteNum) : '');
      showLine(label, line, { earned: headcounts[i] > 0 });
    });
  }

  private showTotals(camps: number[]) {
    const totals = [...factionBonuses(camps, Data)].sort(([a], [b]) => orderOf(a) - orderOf(b));
    const step = BOARD_WIDTH / clamp(totals.length, 1, this.totalNum.length);
    this.totalNum.forEach((amount, i) => {
      const name = this.totalName[i];
      amount.string = totals[i] ? percent(totals[i][1]) : '';
      write(name, () => (totals[i] ? nameOf(totals[i][0]) : ''));
      amount.node.x = name.node.x = step * (i + 0.5);
      amount.maxWidth = name.maxWidth = step - 12;
    });
  }
}

function showLine(label: Label, text: () => string, { earned }: { earned: boolean }) {
  write(label, text);
  label.color = earned ? EARNED : MISSED;
  label.bold = earned;
}
