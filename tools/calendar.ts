/** `npm run calendar`: what runs today, and the `CLOCK_OFFSET` at which each event next begins. */
import { EVENTS, type EventName, runOf, secondsToNextDay, secondsToNextWeek } from '#server/core/calendar';
import { offsetText } from '#server/core/clock';

const now = Date.now();
const events = (Object.keys(EVENTS) as EventName[]).map((name) => {
  const { phase, day, nextAt } = runOf(name, now);
  return { name, wait: nextAt - now, state: phase === 'over' ? '' : `now ${phase}, day ${day + 1}` };
});
const coming = [
  { name: 'day', wait: secondsToNextDay(now) * 1000, state: '' },
  { name: 'week', wait: secondsToNextWeek(now) * 1000, state: '' },
  ...events,
];

for (const { name, wait, state } of coming.sort((a, b) => a.wait - b.wait)) {
  console.log(`next ${name.padEnd(12)} CLOCK_OFFSET=${offsetText(wait).padEnd(10)} ${state}`.trimEnd());
}
