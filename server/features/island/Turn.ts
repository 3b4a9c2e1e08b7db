/** One turn on the board: the walk, the prop on its last cell, the damage of fire and bomb, and the cannon's shot. */
import { BOARD } from '#config/island';
import type { BossEvent, Rewards } from '#game/data/records';
import { NYGridType } from '#game/data/tables';
import { cellAfter, BossEventType as Event } from '#game/rules/bossBoard';
import { between, pick, type Random } from '../../core/dice';
import { type Attack, type Board, bossOf, newRoulette } from './state';
import { damagesAt } from './upgrades';

type Extra = BossEvent['extra'];

export class Turn {
  /** The turn's events, in the order of play. Their damages add up to `damage`, which the boss loses. */
  readonly events: BossEvent[] = [];
  readonly finds: Rewards = {};
  damage = 0;

  constructor(
    private readonly board: Board,
    private readonly random: Random,
  ) {}

  play(steps: number) {
    const { board } = this;
    board.cell = cellAfter(board.cell, steps);
    board.energy += steps;
    this.use(this.takeProp());
    this.burn();
    this.tick();
    this.fireWhenFull();
    board.roulette = newRoulette(this.random);
    board.events = this.events;
    if (board.life === 0) this.bringNextBoss();
    return this;
  }

  /** Takes the prop under the player's figure. It comes back on another free cell. */
  private takeProp() {
    const { cells, cell } = this.board;
    const kind = cells[cell - 1];
    const free = [...cells.keys()].filter((index) => cells[index] === NYGridType.Space);
    if (kind === NYGridType.Space || free.length === 0) return kind;
    cells[pick(this.random, free)] = kind;
    cells[cell - 1] = NYGridType.Space;
    return kind;
  }

  private use(kind: NYGridType) {
    const { board } = this;
    switch (kind) {
      case NYGridType.Bomb: {
        const { bet, damages } = this.load(kind);
        return this.hurt(Event.Bomb, damages[0], { bet });
      }
      case NYGridType.FireBomb: {
        const { bet, damages } = this.load(kind);
        board.fire = { turns: BOARD.burnTurns, damage: damages[1] };
        return this.hurt(Event.FireBegin, damages[0], { bet });
      }
      case NYGridType.TimeBomb: {
        const { bet, damages } = this.load(kind);
        this.note(Event.TimeBegin, { bet });
        // A new bomb sets off the old one. It gets one turn more, because this turn counts for it, too.
        this.explode();
        board.fuse = { turns: BOARD.fuseTurns + 1, damage: damages[0] };
        return;
      }
      case NYGridType.DoublePotion:
        board.potions++;
        return this.note(Event.AddFirePotion);
      case NYGridType.FireBox:
        board.energy += BOARD.powderEnergy;
        return this.note(Event.AddFirePower, { add: BOARD.powderEnergy });
      case NYGridType.Hammer:
        return this.find(Event.Drawing, 'drawing');
      case NYGridType.Spirit:
        return this.find(Event.AddDrumstick, 'drumstick');
    }
  }

  /** The damage of an attack. A potion, if there is one, multiplies it and is used up. */
  private load(kind: Attack) {
    const bet = this.board.potions > 0 ? BOARD.potionFactor : 1;
    if (bet > 1) this.board.potions--;
    return { bet, damages: this.damagesOf(kind).map((damage) => damage * bet) };
  }

  private find(event: Event, goods: string) {
    this.finds[goods] = Math.floor(between(this.random, BOARD.find.least, BOARD.find.most + 1));
    this.note(event, { add: this.finds[goods] });
  }

  private burn() {
    const { fire } = this.board;
    if (!fire) return;
    this.hurt(Event.FireRun, fire.damage, { remain: --fire.turns });
    if (fire.turns === 0) delete this.board.fire;
  }

  private tick() {
    const { fuse, life } = this.board;
    if (!fuse || life === 0) return;
    if (--fuse.turns > 0) this.note(Event.TimeRun, { remain: fuse.turns });
    else this.explode();
  }

  private explode() {
    if (this.board.fuse) this.hurt(Event.TimeEnd, this.board.fuse.damage);
    delete this.board.fuse;
  }

  /** If the boss has already fallen, the full cannon waits for the next one. */
  private fireWhenFull() {
    const { board } = this;
    if (board.life === 0) board.energy = Math.min(board.energy, BOARD.firePowerLimit);
    else if (board.energy >= BOARD.firePowerLimit) {
      board.energy -= BOARD.firePowerLimit;
      this.hurt(Event.BaseBomb, Math.round(this.damagesOf(NYGridType.Bomb)[0] * BOARD.shotShare));
    }
  }

  private bringNextBoss() {
    const { board } = this;
    board.beaten++;
    board.life = bossOf(board.beaten + 1)?.beastLife ?? 0;
    board.events = [];
    delete board.fire;
    delete board.fuse;
  }

  private hurt(event: Event, wanted: number, extra?: Extra) {
    const damage = Math.min(wanted, this.board.life);
    if (damage === 0) return;
    this.board.life -= damage;
    this.damage += damage;
    this.note(event, { ...extra, damage });
  }

  private note(eventType: Event, extra: Extra = {}) {
    this.events.push({ eventType, extra });
  }

  private damagesOf(kind: Attack) {
    return damagesAt(kind, this.board.levels[kind]) ?? [0, 0];
  }
}
