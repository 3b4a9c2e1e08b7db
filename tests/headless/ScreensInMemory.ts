/** Finds the screens that stay in memory after they have closed. */
import { vi } from 'vitest';
import type { Node } from '#engine';
import { UIView } from '#game/module/UIView';

export class ScreensInMemory {
  private readonly screens = new Map<WeakRef<Node>, string>();

  /** Remembers what is open. */
  note() {
    for (const [path, screen] of UIView._ins.winMap) this.screens.set(new WeakRef(screen), path);
  }

  async closed() {
    // A silenced console keeps the errors that it was given, and what was under way when they were thrown.
    vi.clearAllMocks();
    // What a task has looked at stays in memory until the task has ended.
    await new Promise((resolve) => setImmediate(resolve));
    gc?.();
    const left = [...this.screens].filter(([screen]) => screen.deref()?.isValid === false);
    return [...new Set(left.map(([, path]) => path))];
  }
}
