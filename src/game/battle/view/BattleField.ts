/** Plays a fight or a skirmish by game time and shows it. The node's origin is the middle of the battle line. */
import { Component, director, Node } from '#engine';
import { EventCenter } from '#game/base/EventCenter';
import { EventConst } from '#game/base/EventConst';
import type { Battle } from '../rules/Battle';
import { STEP_SECONDS } from '../rules/constants';
import { announce } from './announce';
import { FIGHT_SCALE } from './figure';
import { Scene, type Setting } from './Scene';
import { FightSounds } from './sounds';
import { OPEN_ROW, type Room } from './strolling';

/** Tolerates rounding where frame times add up to a whole step. */
const ROUNDING = 1e-9;

export class BattleField extends Component implements Setting {
  figureScale = FIGHT_SCALE;
  rooms: readonly Room[] = [OPEN_ROW, OPEN_ROW];
  land?: Node;
  isSilent = false;

  #battle?: Battle;
  #scene?: Scene;
  #stopListening?: () => void;
  /** Game time that no step has used yet. */
  #lag = 0;
  #isPaused = false;

  override onLoad() {
    EventCenter.onEvent(EventConst.HERO_PAUSE, this.pause, this);
    EventCenter.onEvent(EventConst.HERO_RESUME, this.resume, this);
  }

  /** Shows a battle in place of the one before. */
  show(battle: Battle) {
    this.clear();
    const sounds = new FightSounds(battle);
    const scene: Scene = new Scene(battle, this.node.addChild(new Node('battle')), this, (event) => {
      if (!this.isSilent) sounds.play(event);
      announce(event, scene);
    });
    this.#battle = battle;
    this.#scene = scene;
    this.#stopListening = battle.listen((event) => scene.show(event));
  }

  clear() {
    this.#stopListening?.();
    this.#scene?.clear();
    this.#battle = this.#scene = this.#stopListening = undefined;
    this.#lag = 0;
  }

  /** Until `resume`, also for a battle that is shown meanwhile. */
  pause() {
    this.#isPaused = true;
  }

  resume() {
    this.#isPaused = false;
  }

  override update(dt: number) {
    // Measured in real time, so that a pause at a dramatic moment lasts as long at double speed.
    if (!this.#battle || this.#isPaused || this.#scene?.holdsStill(director.frameTime)) return;
    this.#lag += dt;
    // A listener may clear the field or show another fight; both empty the lag.
    while (this.#lag >= STEP_SECONDS - ROUNDING) {
      this.#lag -= STEP_SECONDS;
      this.#battle?.step();
    }
    this.#scene?.draw(dt, Math.max(0, this.#lag / STEP_SECONDS));
  }

  override lateUpdate(dt: number) {
    this.#scene?.placeNumbers(dt);
  }

  override onDestroy() {
    EventCenter.offOwner(this);
    this.clear();
  }
}
