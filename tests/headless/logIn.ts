/** A headless game that talks to a real local server in the same process: no sockets, one hand-driven clock. */
import { onTestFailed } from 'vitest';
import { configFile } from '#config/index';
import { clock, reportError, seededRandom } from '#engine';
import type { Stage } from '#engine/headless/stage';
import { loadTables } from '#game/data/configuration';
import { Global } from '#game/data/Global';
import type { LoginAnswer } from '#game/data/records';
import type { RepeatSafeLogin } from '#game/network/envelope';
import { Http } from '#game/network/Http';
import { loginServer } from '#game/network/login';
import { ServerMsg } from '#game/network/ServerMsg';
import { Socket } from '#game/network/Socket';
import type { Context } from '#server/core/Feature';
import { Store } from '#server/core/Store';
import type { Player } from '#server/player/Player';
import type { PresetName } from '#server/player/presets';
import { GameServer, type ServerOptions } from '#server/service/GameServer';
import { FlakyLine } from '#server/testing/FlakyLine';
import { skipTutorial } from '#server/testing/skipTutorial';
import { openGame } from './openGame';

/** The login name of the player in a headless game. */
export const ACCOUNT = 'tester';
/** Each game reads its tables from a text, as from the server. It may then change them. */
const CONFIG_FILE = JSON.stringify(configFile);

export interface LoginOptions extends Pick<ServerOptions, 'features'> {
  preset?: PresetName;
  /** Gives the account its state before the login, on top of the preset. */
  setUp?(player: Player, context: Context): void;
  stage?: Parameters<typeof openGame>[0];
  /** What arrives instead of the login's answer. */
  changeLogin?(answer: LoginAnswer): object;
}

/** For `changeLogin`: the server speaks only the plain protocol. */
export const plainProtocol = ({ syncPath: _, ...answer }: LoginAnswer & RepeatSafeLogin) => answer;

/** Returns a headless game whose store was filled by a real login. */
export async function logIn(options: LoginOptions = {}) {
  const game = connect(await openGame(options.stage), options);
  if (options.changeLogin)
    game.line.next(ServerMsg.user_login, { change: (data) => options.changeLogin?.(data as LoginAnswer) });
  let outcome: 'in' | 'failed' | undefined;
  loginServer(
    { debug: ACCOUNT },
    () => (outcome = 'in'),
    () => (outcome = 'failed'),
  );
  await game.stage.until(() => outcome);
  if (outcome === 'failed' || !loadTables(JSON.parse(CONFIG_FILE))) throw new Error('The login failed.');
  return game;
}

/** Only the line to the server, with an empty store: for tests that log in by themselves, as "tester". */
export function connect<TStage extends Stage>(stage: TStage, { preset, setUp, features }: LoginOptions = {}) {
  const serverLog: string[] = [];
  const log = (text: string) => {
    serverLog.push(text);
    // Fails the test, unless the test takes the error.
    if (text.startsWith('Fault')) reportError(new Error(text), 'The server');
  };
  const store = new Store();
  const server = new GameServer({ store, now: clock.now, random: seededRandom(1), log, features });
  const line = new FlakyLine(server, clock.setTimeout);
  onTestFailed(() => {
    if (line.refused.length > 0) console.info(`The server refused:\n${line.refused.slice(-5).join('\n')}`);
  });
  if (preset) server.seed(ACCOUNT, preset);
  else server.edit(ACCOUNT, skipTutorial);
  if (setUp) server.edit(ACCOUNT, setUp);

  // The day's offer covers no screen, unless a test takes this back.
  Global.IsGiftShow = true;
  Http.deleteIns();
  Http._ins.transport = line.transport;
  Socket.open = () => ({ send() {}, close() {}, onopen: null, onmessage: null, onclose: null, onerror: null });

  return {
    stage,
    server,
    store,
    serverLog,
    line,
    /** A copy of the player as the server has it now. */
    get player() {
      return server.player(ACCOUNT);
    },
    /** The player's records, as the client should have them. */
    get records() {
      return server.records(ACCOUNT);
    },
    /** Plays until every request has ended. An answer takes one frame. */
    settle: () => stage.until(() => Http._ins.isIdle, 120),
  };
}
