/** What the market asks of each of its three pages. */
import type { Component } from '#engine';

export interface MarketPage extends Component {
  /** On the tab with that number, counted from 1, or on the page's usual one. */
  open(tab?: number): void;
  /** Follows the store, and leaves its list where it is. */
  refresh(): void;
  showTime(): void;
}
