/**
 * Every tap path can be followed, and every fight won or lost, on a server that sends only what `docs/other-servers.md`
 * lists: no error, no second login, and a store that says what the server says.
 */
import { expect, test } from 'vitest';
import { takeErrors } from '#engine/headless/stage';
import { loadTables } from '#game/data/configuration';
import { Data } from '#game/data/Data';
import { endpoints } from '#game/network/endpoints';
import { ServerMsg } from '#game/network/ServerMsg';
import { storedRecords, withoutCountDowns } from '../checks/inStep';
import { cutAnswer, cutRecords, cutTables } from '../checks/otherServers';
import { changeAnswers } from './changeAnswers';
import { enterForTaps, followTaps } from './followTaps';
import { Monkey } from './Monkey';
import { type Quarter, quarterOf } from './quarters';
import { silenceConsole } from './silenceConsole';
import { type Account, TAP_PATHS } from './tapPaths';
import { walkHome } from './walkHome';

/** Only the local server has a way into the snow festival's hub. */
const paths = TAP_PATHS.filter(([, taps]) => !taps.includes('DEggMainView'));

/** From here on every answer is cut down, and the tables are, too. */
function cutDown() {
  changeAnswers(cutAnswer);
  loadTables(cutTables());
}

export function testAnyServer(quarter: Quarter) {
  test.each(quarterOf(paths, quarter))('%s needs only the documented fields', async (endpoint, taps, account) => {
    silenceConsole();
    const changeLogin = (answer: object) => cutAnswer(ServerMsg.user_login, answer);
    const prepare: Account['prepare'] = (game) => {
      account?.prepare?.(game);
      cutDown();
    };
    const game = await enterForTaps(1, { ...account, changeLogin, prepare });
    const { stage, line } = game;
    const logins = line.count(ServerMsg.user_login);
    await followTaps(game, taps);
    await stage.until(() => line.count(endpoints[endpoint]), 200);
    await game.settle();
    await stage.play(4);
    await walkHome(game, new Monkey(stage, 1));
    expect([takeErrors(), line.count(ServerMsg.user_login) - logins]).toEqual([[], 0]);

    const [stored, own] = [storedRecords(Data), game.records].map((records) => Object.entries(cutRecords(records)));
    const shared = stored.filter(([key]) => own.some(([other]) => other === key));
    const expected = own.filter(([key]) => shared.some(([other]) => other === key));
    expect(withoutCountDowns(Object.fromEntries(shared))).toEqual(withoutCountDowns(Object.fromEntries(expected)));
  });
}
