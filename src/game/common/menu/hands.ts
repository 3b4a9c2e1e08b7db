/** The pointing hands that show a player the tab of a feature that has just been unlocked. */
import type { Node, Point } from '#engine';
import { createFingerAct } from '#game/module/effects/hints';
import { TabId } from './tabs';

const ABOVE_ALL = 99;

export interface Hand {
  name: string;
  isMirrored: boolean;
}

/** The unlock type that also starts the artifact guide. */
export const ARTIFACT_UNLOCK = 8;

const PVE_HAND = { name: 'activityFinger', tab: TabId.PvE, isMirrored: true };
const PVP_HAND = { name: 'pkFinger', tab: TabId.PvP, isMirrored: true };

const TAB_HANDS: Record<number, Hand & { tab: TabId }> = {
  1: PVE_HAND,
  5: { name: 'corpsFinger', tab: TabId.Guild, isMirrored: false },
  [ARTIFACT_UNLOCK]: { name: 'shopFinger', tab: TabId.Shop, isMirrored: true },
  9: { name: 'heroFinger', tab: TabId.Heroes, isMirrored: true },
  11: PVP_HAND,
  12: PVP_HAND,
  13: { name: 'petFinger', tab: TabId.Pets, isMirrored: true },
};

export const handOfUnlock = (unlockType: number) => TAB_HANDS[unlockType] ?? PVE_HAND;
export const handOfTab = (id: TabId) => Object.values(TAB_HANDS).find(({ tab }) => tab === id);

/** Adds a hand with its finger tip at `tip`. Returns nothing if one of that name is there already. */
export function addHand(parent: Node, { name, isMirrored }: Hand, tip: Point) {
  if (parent.getChildByName(name)) return undefined;
  return parent.addChild(Object.assign(createFingerAct(name), tip, { zIndex: ABOVE_ALL, scaleX: isMirrored ? -1 : 1 }));
}
