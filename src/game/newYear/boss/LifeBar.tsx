/** The level and the life of the boss, whose look changes as it loses life. */
import { Component, clamp, type Label, partsOf, type Ref, tween } from '#engine';
import { At, Bar, Slab, Title } from '#game/common/widgets';
import { getNYBossLevelInfo, getNYBossMaxLv } from '#game/data/lookups/newYear';
import type { BeastInfo } from '#game/data/records';
import { i18nUtil } from '#game/i18n/i18nUtil';
import type { MaskProgress } from '#game/module/MaskProgress';
import type { Airship } from './Airship';

export class LifeBar extends Component {
  airship!: Airship;
  level!: Label;
  number!: Label;
  bar!: MaskProgress;

  readonly #counted = { life: 0 };
  #life = 0;
  #fullLife?: number;

  get isFull() {
    return this.#life === this.#fullLife;
  }

  show({ beastLevel, beastLife }: BeastInfo) {
    if (beastLevel < getNYBossMaxLv()) i18nUtil.t(this.level, 'COMMON_LV', { 1: beastLevel + 1 });
    else i18nUtil.t(this.level, 'COMMON_NULL', { 1: 'Max' });
    const fullLife = getNYBossLevelInfo(beastLevel + 1)?.beastLife;
    this.bar.node.active = fullLife !== undefined;
    // The number may still be counting down to this life after the last hit.
    if (beastLife === this.#life && fullLife === this.#fullLife) return;
    this.node.stopTweens();
    this.#fullLife = fullLife;
    this.#life = beastLife;
    this.#counted.life = beastLife;
    this.write();
  }

  lose(damage: number) {
    this.node.stopTweens();
    this.#life = Math.max(0, this.#life - damage);
    tween(this.#counted, this.node)
      .to(0.3, { life: this.#life })
      .onUpdate(() => this.write())
      .start();
  }

  private write() {
    if (!this.#fullLife) return;
    const share = clamp(this.#counted.life / this.#fullLife, 0, 1);
    this.number.string = String(Math.round(this.#counted.life));
    this.bar.Progress = share;
    this.airship.wear(share);
  }
}

export function BossLife({ life, airship }: { life: Ref<LifeBar>; airship: Ref<Airship> }) {
  const own = partsOf(LifeBar);
  return (
    <At x={112} y={74}>
      <LifeBar ref={life} parts={own} airship={airship} />
      <Bar name="life" x={46} y={6} w={456} h={46} paint="red" bar={own.bar} label={own.number} ghost />
      <Slab w={92} h={58} radius={22} paint="#5b3a8e" cutY={6} />
      <Title name="bossLevel" label={own.level} x={46} y={27} size={29} max={76} />
    </At>
  );
}
