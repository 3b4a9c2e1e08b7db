/** What the server keeps of a player's workshop. */
import { PLAIN_MATERIAL, TOOLS } from '#config/smithyTools';
import type { RefinedAttr, SilverArticle, SmithyOrder } from '#game/data/records';
import type { Feature, Handler } from '../../core/Feature';
import type { Player } from '../../player/Player';
import { requireUnlocked } from '../../player/unlocks';

/** A forged thing, on the anvil or on a shelf. Its price is without the bonuses that count when it is sold. */
export interface Piece {
  uuid: number;
  strength: number;
  price: number;
}

export interface Tool {
  level: number;
  refined: RefinedAttr[];
  /** The last refining's result, until it is adopted. */
  offered: RefinedAttr[];
}

declare module '../../player/Player' {
  interface FeatureState {
    smithy: {
      /** The day whose orders and silver stock these are; 0 until the workshop has opened. */
      day: number;
      /** When the next bread comes; 0 while the basket is full. */
      breadAt: number;
      workshop: number;
      material: number;
      anvil: (Piece & { isFirst: boolean; isRecord: boolean }) | null;
      /** The best strength of each ware, and the wares that were looked at in the codex. */
      best: Record<string, number>;
      seen: Record<string, number>;
      orders: SmithyOrder[];
      skipsQuestion: boolean;
      /** The places by kind; those beyond a list's end are empty. */
      shelves: Record<string, (Piece | null)[] | undefined>;
      storeroom: { level: number; steps: number; readyAt: number; isUnseen: boolean; reducibleAt: number };
      tools: Tool[];
      stock: SilverArticle[];
      /** The last day of its term, and the last one whose goods are claimed. */
      card: { lastDay: number; paidDay: number };
    };
  }
}

export const newSmithy = (): Player['smithy'] => ({
  day: 0,
  breadAt: 0,
  workshop: 1,
  material: PLAIN_MATERIAL,
  anvil: null,
  best: {},
  seen: {},
  orders: [],
  skipsQuestion: false,
  shelves: {},
  stock: [],
  card: { lastDay: 0, paidDay: 0 },
  storeroom: { level: 1, steps: 0, readyAt: 0, isUnseen: false, reducibleAt: 0 },
  tools: TOOLS.map(() => ({ level: 1, refined: [], offered: [] })),
});

/** The same handlers, each refusing a player whose workshop is still locked. */
export function onceUnlocked(handlers: Feature): Feature {
  const guarded = Object.entries<Handler>(handlers).map(([key, handler]): [string, Handler] => [
    key,
    (call) => {
      requireUnlocked(call.player, 'workshop');
      return handler(call);
    },
  ]);
  return Object.fromEntries(guarded);
}
