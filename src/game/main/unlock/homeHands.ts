/** The hand that points at a newly unlocked entry of the home screen until the entry is tapped. */
import { Component, type Node } from '#engine';
import { addHand } from '#game/common/menu/hands';
import { UIView } from '#game/module/UIView';
import { ViewType } from '#game/module/ViewType';

/** For each type of unlock, the name of the hand, and that of the button on the home screen at which it points. */
const HANDS: Record<number, { name: string; entry: string } | undefined> = {
  2: { name: 'sevenDayFinger', entry: 'sevenDaysNode' },
  3: { name: 'cycleFinger', entry: 'cycleNode' },
  4: { name: 'shopFinger', entry: 'shopNode' },
  6: { name: 'smithyFinger', entry: 'smithyNode' },
  7: { name: 'snowFinger', entry: 'btnSnow' },
  9: { name: 'perksFinger', entry: 'btnPerks' },
  10: { name: 'newZoneFinger', entry: 'BtnNewZone' },
};

export function mainUnlockAni(unlockType: number) {
  const home = UIView._ins.getView(ViewType.BattleView);
  const wanted = HANDS[unlockType];
  const entry = wanted && home?.find(wanted.entry);
  if (!home || !wanted || !entry?.active) return;
  const tip = home.toLocal(entry.toWorld());
  // The hand points outwards from the middle of the screen, where there is room for it.
  const hand = addHand(home, { name: wanted.name, isMirrored: tip.x < 0 }, tip);
  if (!hand) return;
  hand.addComponent(StaysOnEntry, { entry });
  entry.on('click', () => hand.destroy());
}

/** Keeps the hand at its entry, which moves when others come or go. If the entry goes, so does the hand. */
class StaysOnEntry extends Component {
  entry!: Node;

  override update() {
    const { node, entry } = this;
    if (entry.active) node.position = node.parent?.toLocal(entry.toWorld()) ?? node.position;
    else node.destroy();
  }
}
