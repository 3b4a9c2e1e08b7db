/**
 * The narrator behind her counter, in one of her moods. The middle of the counter's edge lies at the node's origin.
 */
import { assets, Component } from '#engine';
import { MoverCopy } from '#game/common/scenery/SceneryLayer';
import type { MoverData } from '#game/common/scenery/sceneryData';

export enum GuidePersonAnim {
  Default_1 = 1,
  Default_2,
  Happy,
  Sad,
}

const MOODS = ['default', 'talking', 'happy', 'sad'];

export class Narrator extends Component {
  #parts: MoverCopy[] = [];
  #mood = '';
  #seconds = 0;

  async setAnimation(animation: GuidePersonAnim) {
    const mood = MOODS[animation - 1] ?? MOODS[0];
    if (mood === this.#mood) return;
    this.#mood = mood;
    // If her drawing does not load, the player still has her words.
    const movers = await assets.loadData<MoverData[]>(`data/guide/${mood}`).catch((error) => {
      console.warn('The narrator did not load:', error);
      return [];
    });
    if (!this.isValid || mood !== this.#mood) return;
    for (const child of [...this.node.children]) child.destroy();
    this.#parts = movers.map((mover) => new MoverCopy(this.node, mover, 0));
  }

  override lateUpdate(dt: number) {
    this.#seconds += dt;
    for (const part of this.#parts) part.show(this.#seconds, 0, 0);
  }
}
