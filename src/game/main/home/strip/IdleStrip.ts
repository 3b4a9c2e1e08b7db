/** The road under the map. The troop fights there for show, and each fallen monster drops something for the chest. */
import { Component, easing, Node, type Point, random, Sprite, tween } from '#engine';
import { Skirmish } from '#game/battle/rules/Skirmish';
import type { BattleField } from '#game/battle/view/BattleField';
import { landOf } from '#game/common/scenery/places';
import type { Scenery } from '#game/common/scenery/Scenery';
import { getRwdPath } from '#game/common/utils/goodsPictures';
import { Data } from '#game/data/Data';
import { Track } from '#game/data/tables';
import { mainMenu } from '#game/module/services/mainMenu';
import { tutorial } from '#game/module/services/tutorial';
import { currentPosition, currentStageRow } from '../campaign';
import { cloudsPath } from '../layout';
import type { IdleChest } from './IdleChest';

/** The point from which coins burst, measured from the chest. */
const SPOUT = { x: -50, y: 130 };
const LOOT = { size: 62, fromY: 34, rise: 50, arc: 70 };

export class IdleStrip extends Component {
  land!: Scenery;
  battleCloud!: Sprite;
  field!: BattleField;
  chest!: IdleChest;

  #troop?: string;

  showLand() {
    this.land.place = landOf(currentStageRow()?.battleMap ?? 1);
    this.battleCloud.path = cloudsPath(currentPosition().track === Track.Normal ? 'fair' : 'storm');
  }

  /** Shows the troop's fight. It goes on where it was, unless the troop has changed. */
  showTroop() {
    if (!tutorial.isGuideEnd('GuideFirst', 'Battle_End_2')) return;
    const { troop } = Data.HeroData;
    // A pause in a fight also stops this field, and lasts if the player leaves the fight during it.
    this.field.resume();
    if (!Data.IsChangeTroop && troop.join() === this.#troop) return;
    Data.IsChangeTroop = false;
    this.#troop = troop.join();
    this.field.show(new Skirmish(troop, { tables: Data, seed: random.int(1, 2 ** 30) }));
  }

  /** Lets a burst of coins fly out of the chest when its gold is collected. */
  payOut(gold: number) {
    if (gold <= 0) return;
    this.chest.spit();
    mainMenu()?.showCoinBurst(gold, this.chest.node.toWorld(SPOUT));
  }

  /** Lets one coin jump out of the chest to either side, where it lies for a moment. */
  spitCoin() {
    const { x, y } = this.node.toLocal({ x: 0, y: 0 }, this.chest.node);
    const reach = random.int(100, 200) * random.pick([-1, 1]);
    const coin = Object.assign(new Node('copyIcon'), { x, y, zIndex: 3 });
    coin.setSize(LOOT.size, LOOT.size);
    coin.addComponent(Sprite, { path: getRwdPath('gold') });
    this.chest.spit();
    tween(this.node.addChild(coin))
      .bezierTo(0.3, { x, y }, { x: x + reach / 2, y: y + 200 }, { x: x + reach, y: y - 40 })
      .delay(0.3)
      .call(() => coin.destroy())
      .start();
  }

  /** Drops a coin or some experience at a place of the field. After a moment it flies into the chest. */
  dropLoot(place: Point) {
    const { node, chest } = this;
    const { x, y } = node.toLocal(place, this.field.node);
    const mouth = node.toLocal({ x: 0, y: 10 }, chest.node);
    const loot = Object.assign(new Node('loot'), { x, y: y + LOOT.fromY, scale: 0.2 });
    loot.setSize(LOOT.size, LOOT.size);
    loot.addComponent(Sprite, { path: getRwdPath(random.pick(['gold', 'exp'])) });
    const top = loot.y + LOOT.rise;
    const bend = (share: number) => ({ x: x + (mouth.x - x) * share, y: top + LOOT.arc });
    tween(node.addChild(loot))
      .to(0.2, { scale: 1, y: top }, easing.backOut)
      .delay(0.3)
      .parallel(
        (flight) => flight.bezierTo(0.5, bend(0.3), bend(0.8), mouth, easing.sineOut),
        (size) => size.to(0.5, { scale: 0.55 }, easing.quadIn),
      )
      .call(() => {
        loot.destroy();
        chest.gulp();
      })
      .start();
  }
}
