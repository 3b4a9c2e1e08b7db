/** Walks to the stops of the picture tour without a browser: it does what their steps ask of the browser's `Game`. */
import { clock, director, middleOf, ScrollView } from '#engine';
import { Data } from '#game/data/Data';
import { i18n } from '#game/i18n/i18n';
import { LayerType } from '#game/module/LayerType';
import { UIView } from '#game/module/UIView';
import { type DataOf, ViewType } from '#game/module/ViewType';
import { Http } from '#game/network/Http';
import { secondsToNextDay } from '#server/core/calendar';
import type { Game } from '#tests/browser/harness/index';
import { goHome, midGame, type Step, type Stops } from '../../art/sheet/screens/steps';
import { dotOn } from '../checks/promises';
import { deliverPushes } from './deliverPushes';
import { enterMainScene, type Game as HeadlessGame, type MainSceneOptions } from './enterMainScene';
import { inReach } from './Monkey';

const files = import.meta.glob<Stops>('/art/sheet/screens/stops/*.ts', { eager: true, import: 'default' });
/** The ways to the stops, by the file that names them. */
export const stopsByFile = Object.entries(files).filter(([file]) => !file.endsWith('/login.ts'));

const START_TIME = Date.UTC(2026, 11, 27, 4);
const MOMENT = 0.6;
const REST_SECONDS = 2;
const EVENING_SECONDS = 600;
/** These may lack a red dot: a tab's gifts may lie on another page, and a closed chest only shows what it holds. */
const IS_NO_DOOR = /tab|page|^box\d/i;

async function open(view: string, data?: unknown) {
  const path = Object.entries(ViewType).find((entry) => entry.includes(view))?.[1];
  if (!path) throw new Error(`There is no screen "${view}".`);
  await UIView._ins.showView<ViewType>(path, LayerType.uiLayer, data as DataOf<ViewType>);
}

/** The parts of a browser page that the tour's steps use. */
const globals = {
  window: { game: { Data, director, Http, i18n, UIView, open } },
  requestAnimationFrame: (next: () => void) => setImmediate(next),
};

/** Thrown where a step waits for the end of a fight, which would have to be played in full. */
class FightAhead extends Error {}
class NoWay extends Error {}

interface Way {
  steps: Step[];
  /** False if it ends before a tap that changed what the player has. */
  isWhole: boolean;
}

export async function startTour(options: Pick<MainSceneOptions, 'prepare'> = {}) {
  const stage = { seed: 1, fps: 5, now: START_TIME };
  const game = await enterMainScene({ preset: 'guided', setUp: midGame, stage, ...options });
  deliverPushes(game);
  return { game, tour: new TourGame(game) };
}

class TourGame {
  /** While this is set, steps neither move the clock nor change the account. */
  private onlyLooks = false;
  /** The buttons on the last way whose red dot was off. */
  dark: string[] = [];

  constructor(private readonly game: HeadlessGame) {}

  /** Takes the steps, always in the evening. Gives the part of the way that can be walked again. */
  async arrive(steps: Step[]): Promise<Way | 'fight'> {
    this.onlyLooks = false;
    let actsAt = steps.length;
    try {
      await this.take(goHome);
      this.waitForEvening();
      for (const [index, step] of steps.entries()) {
        const before = this.belongings;
        await this.take(step);
        if (typeof step === 'string' && this.belongings !== before) actsAt = Math.min(actsAt, index);
        if (this.game.stage.shows('speed')) return 'fight';
      }
    } catch (error) {
      if (error instanceof FightAhead) return 'fight';
      throw error;
    }
    await this.game.stage.play(REST_SECONDS);
    return { steps: steps.slice(0, actsAt), isWhole: actsAt === steps.length };
  }

  /** Goes to the home screen and back to the same place, as far as that can still be reached. */
  async lookAgain({ steps }: Way) {
    this.onlyLooks = true;
    this.dark = [];
    try {
      for (const step of [goHome, ...steps]) await this.take(step);
    } catch (error) {
      if (!(error instanceof NoWay)) throw error;
    }
    await this.game.stage.play(REST_SECONDS);
  }

  get site() {
    const { server, stage, line } = this.game;
    const { onlyLooks } = this;
    return {
      line,
      server: {
        now: () => server.now(),
        edit: (...change: Parameters<typeof server.edit>) => onlyLooks || server.edit(...change),
      },
      passTime: (seconds: number) => {
        if (onlyLooks) return;
        stage.time.jump(seconds * 1000);
        this.waitForEvening();
      },
    };
  }

  readonly page = {
    evaluate: async (action: (data: unknown) => unknown, data: unknown) => {
      Object.assign(globalThis, globals);
      const result = await action(data);
      for (const name of Object.keys(globals)) Reflect.deleteProperty(globalThis, name);
      // Screens that the action has closed go with this frame, before any answer comes.
      this.game.stage.step();
      return result;
    },
    waitForTimeout: (ms: number) => this.game.stage.play(ms / 1000),
    mouse: {
      async move() {},
      async wheel() {
        for (const list of director.scene.getComponentsInChildren(ScrollView)) list.scrollToBottom();
      },
    },
  };

  async tap(name: string) {
    await this.until(() => inReach(name), `"${name}" is in reach`);
    if (!IS_NO_DOOR.test(name) && dotOn(this.game.stage.find(name)) === false) this.dark.push(name);
    this.game.stage.tap(name);
    await this.game.stage.play(MOMENT);
  }

  async see(name: string, text: string | RegExp = /^/) {
    const { stage } = this.game;
    await this.until(() => stage.shows(name) && stage.text(name).match(text), `"${name}" shows`);
    return middleOf(stage.find(name));
  }

  async firstInReach(names: string[]) {
    await this.until(() => inReach(...names), `one of ${names} is in reach`);
    return names.find((name) => inReach(name));
  }

  async until(condition: () => unknown, what: string) {
    await this.game.stage.until(condition, this.onlyLooks ? 3 : 30).catch(() => {
      throw new NoWay(`Waited in vain until ${what}`);
    });
  }

  async open(view: string, data?: unknown) {
    await open(view, data);
    await this.game.stage.play(MOMENT);
  }

  async type(name: string, text: string) {
    this.game.stage.type(name, text);
  }

  /** On a page y points down, on the stage up. */
  async drag(name: string, { x, y }: { x: number; y: number }) {
    this.game.stage.drag(name, { x, y: -y });
  }

  calm() {
    return this.game.settle();
  }

  async fastForward() {
    throw new FightAhead();
  }

  private async take(step: Step) {
    if (typeof step === 'string') await this.tap(step);
    else await step(this as unknown as Game);
    await this.game.settle();
    await this.game.stage.play(0.1);
  }

  private waitForEvening() {
    const seconds = secondsToNextDay(clock.now()) - EVENING_SECONDS;
    if (seconds > 0) this.game.stage.time.jump(seconds * 1000);
  }

  private get belongings() {
    const { goods, heroes, deeds, barrier, smithy, cave } = this.game.player;
    return JSON.stringify([goods, heroes, deeds, barrier, smithy, cave]);
  }
}
