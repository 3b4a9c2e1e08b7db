/** For a test in which the game has reason to complain. Once the test has finished, the console speaks again. */
import { onTestFinished, vi } from 'vitest';

type Level = 'debug' | 'warn' | 'error';

export function silenceConsole(levels: Level[] = ['debug', 'warn', 'error']) {
  for (const level of levels) {
    const silenced = vi.spyOn(console, level).mockImplementation(() => {});
    onTestFinished(() => silenced.mockRestore());
  }
}
