/** How far the day's top-up fills the bar along which its rewards stand. */

/** The places of the first four rewards, as shares of the bar. */
export const REWARD_POSITIONS = [0.1, 0.36, 0.63, 0.89];
const BEYOND_ALL = 0.9;

export function topUpFill(paid: number, amounts: number[]): number {
  const next = amounts.slice(0, REWARD_POSITIONS.length).findIndex((amount) => amount >= paid);
  if (next < 0) return BEYOND_ALL;
  const [from, start] = [amounts[next - 1] ?? 0, REWARD_POSITIONS[next - 1] ?? 0];
  const share = amounts[next] > from ? (paid - from) / (amounts[next] - from) : 1;
  return Math.max(0, start + share * (REWARD_POSITIONS[next] - start));
}
