/** The hosts' payment systems. Those of the apps answer through the `HostWatcher`. */
import type { StoreProduct } from '#game/data/Global';

export type Payments = MiniGamePayments | AppPayments | StorePayments | { kind: 'pretended' };

export interface MiniGamePayments {
  kind: 'miniGame';
  /** `request` comes with the order; each host takes its own fields of it. True when the host says that it is paid. */
  pay(request: Record<string, unknown>): Promise<boolean>;
  /** The player pays in a conversation with the customer service. False when the host is too old for it. */
  canOpenConversation(): boolean;
  openConversation(cardPath: string): void;
  /** Through the SDK of QQ's channel. Gives the link if the payment is to be finished in a browser. */
  toPay(record: Record<string, string>): Promise<string | undefined>;
}

/** The publisher's app and the Android stores' apps. */
export interface AppPayments {
  kind: 'app';
  pay(request: object): void;
  payLog(record: object): void;
}

/** The app stores of the Taiwan edition. */
export interface StorePayments {
  kind: 'store';
  pay(productKey: string): void;
  /** Android: the server has accepted the purchase, and the store may consume it. */
  googleCreateOrderOver(): void;
  /** iOS: ends the store's transaction, which it would otherwise report again at the next login. */
  dispatchOver(productKey: string): void;
  afPayLog(product: StoreProduct): void;
}
