/** The methods that each of the market's three pages has. */
import type { Component } from '#engine';

export interface MarketPage extends Component {
  /** Opens the page on a tab, counted from 1. Without a number, the page chooses it. */
  open(tab?: number): void;
  /** Redraws the page from the store, without scrolling its list. */
  refresh(): void;
  showTime(): void;
}
