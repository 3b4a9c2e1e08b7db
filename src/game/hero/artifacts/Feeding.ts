/** The materials that the player has picked for an artifact, and the level that they would bring. */
import { ARTIFACT_HEAD } from '#game/common/cells/goodsLook';
import { ArtifactOrder, sortArtifact } from '#game/common/utils/goodsOrder';
import type { GoodsEntry } from '#game/common/utils/rewardLists';
import { Data } from '#game/data/Data';
import { getArtifactDataByUid, getArtifactInfoById, getArtifactUpgrade } from '#game/data/lookups/artifacts';
import { getGoodsNum } from '#game/data/lookups/goods';
import type { ArtifactInstance } from '#game/data/records';
import { afterFeeding, DUSTS, dustExp, expBetween, materialExp, topLevel } from '#game/rules/artifacts';

/** The player is asked before artifacts of this quality are used up. */
const PRECIOUS = 3;

/** Either dust, with the units that are picked, or an artifact with its uuid. */
export interface Material extends GoodsEntry {
  _isCheck?: boolean;
}

const qualityOf = ({ artifactId }: ArtifactInstance) => getArtifactInfoById(artifactId)?.quality ?? 0;
const stepsOf = (artifact: ArtifactInstance) =>
  Object.values(getArtifactUpgrade(qualityOf(artifact))).filter((step) => step !== undefined);
const dustKind = (icon: string) => DUSTS.indexOf(icon);

export class Feeding {
  readonly steps;
  readonly dust = DUSTS.map(() => 0);
  /** The picked artifacts, in the order of picking. */
  artifacts: ArtifactInstance[] = [];

  constructor(readonly target: ArtifactInstance) {
    this.steps = stepsOf(target);
  }

  get isAtTop() {
    return this.target.level >= topLevel(this.steps);
  }

  get isEmpty() {
    return this.artifacts.length === 0 && this.dust.every((units) => units === 0);
  }

  get isPrecious() {
    return this.artifacts.some((artifact) => qualityOf(artifact) >= PRECIOUS);
  }

  get added() {
    const rates = Data.constConfig;
    const ofDust = this.dust.reduce((sum, units, kind) => sum + units * dustExp(rates)[kind], 0);
    return this.artifacts.reduce((sum, one) => sum + materialExp(stepsOf(one), one, rates), ofDust);
  }

  get outcome() {
    return afterFeeding(this.steps, this.target, this.added, Data.constConfig);
  }

  /** The two numbers on the bar. A level that is reached exactly shows as full. */
  get progress(): [has: number, needs: number] {
    const { level, rest, isTop } = this.outcome;
    const { costExp } = this.steps[level];
    if (level > this.target.level && rest === 0) return [costExp, costExp];
    return [rest, isTop ? costExp : this.steps[level + 1].costExp];
  }

  /** All materials, the cheapest first. */
  get materials(): Material[] {
    const dust = DUSTS.map((icon, kind) => ({ icon, num: this.dust[kind] })).filter(
      ({ icon }) => getGoodsNum(icon) > 0,
    );
    const { specials = [] } = Data.BackpackData;
    const spare = specials
      .filter(({ uuid, hero }) => uuid !== this.target.uuid && !hero)
      .map(({ uuid }) => ({ icon: ARTIFACT_HEAD, num: uuid, _isCheck: this.has(uuid) }));
    return [...dust, ...sortArtifact(spare, ArtifactOrder.WorstFirst)];
  }

  has(uuid: number) {
    return this.artifacts.some((artifact) => artifact.uuid === uuid);
  }

  /** Picks `count` units more of a material; a negative count takes them back. */
  change({ icon, num }: GoodsEntry, count: number) {
    const kind = dustKind(icon);
    if (kind >= 0) this.dust[kind] = Math.min(Math.max(this.dust[kind] + count, 0), getGoodsNum(icon));
    if (icon !== ARTIFACT_HEAD) return;
    const artifact = getArtifactDataByUid(num);
    if (count < 0) this.artifacts = this.artifacts.filter(({ uuid }) => uuid !== num);
    else if (artifact && !this.has(num)) this.artifacts.push(artifact);
  }

  /** Picks the materials for one more level, as far as there are any. Returns whether it has found some. */
  fillOneLevel({ sparesArtifacts }: { sparesArtifacts: boolean }): boolean {
    const before = this.added;
    const wanted = expBetween(this.steps, this.target.level, this.outcome.level + 1) - this.target.exp;
    for (const material of this.materials) {
      const [missing, kind] = [wanted - this.added, dustKind(material.icon)];
      if (missing <= 0) break;
      if (kind >= 0) this.change(material, Math.ceil(missing / dustExp(Data.constConfig)[kind]));
      else if (!sparesArtifacts) this.change(material, 1);
    }
    return this.added > before;
  }
}
