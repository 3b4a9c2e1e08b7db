/**
 * Others act in the player's guild while he stands on one of its pages, with a word half typed where there is a box for
 * it. `MONKEY_SEEDS=1-50` lets them do other things.
 */
import { expect, onTestFailed, test } from 'vitest';
import { Button, director, EditBox } from '#engine';
import { activeUnder, isReachable, middleOf } from '#engine/locate';
import { EventCenter } from '#game/base/EventCenter';
import { EventConst } from '#game/base/EventConst';
import { Data } from '#game/data/Data';
import { UIView } from '#game/module/UIView';
import { ViewType } from '#game/module/ViewType';
import { markAsSeen } from '#server/player/presets';
import { deliverPushes } from './deliverPushes';
import { enterMainScene } from './enterMainScene';
import { addGuildMates } from './guildMates';
import { Monkey } from './Monkey';
import { seedsOr } from './quarters';
import { walkHome } from './walkHome';

/** The ways to the guild's pages, as far as the player's post lets him go. Without a guild he applies to theirs. */
const PAGES = [
  'chat',
  'members applications',
  'members exit',
  'corps20001/join',
  'rename',
  'settings',
  'trial',
  'corps20001/join',
  'CorpsJoinNode/create',
  'corps10001/name',
].map((page) => ['btn_soon', ...page.split(' ')]);
const DEEDS = 6;
const HALF_A_WORD = 'Good eve';

/** What stays open when the player has lost his guild or found another. A question may be about anything. */
const STAYS: ViewType[] = [ViewType.MenuNode, ViewType.UserIdView, ViewType.CorpsView, ViewType.CommonTipView];
/** These come by themselves: the goods of a chest that others have filled, and the welcome. */
const COMES: ViewType[] = [ViewType.CommonRewardView, ViewType.CorpsFirstInView];

const openViews = () =>
  [...UIView._ins.winMap.keys()].filter((path) => UIView._ins.isShow(path) && !COMES.includes(path));
const guildId = () => Data.CorpsData.corpsBasic?.id;

/** The guild's record as the pages have it, without times. */
const record = () =>
  JSON.parse(JSON.stringify(Data.CorpsData, (key, value) => (/^(at|updateAt|.*CoolDown)$/.test(key) ? 0 : value)));

/** The buttons by their places. Members, messages, requests and guilds move with their lists. */
function buttons() {
  const inReach = activeUnder(director.scene).filter((node) => node.getComponent(Button) && isReachable(node));
  return new Map(
    inReach.map((node) => {
      const { x, y } = middleOf(node);
      return [`${Math.round(x)},${Math.round(y)}`, node.path.replace(/(member|message|ask|corps)\d*.*/, '$1')];
    }),
  );
}

test.each(seedsOr('35-37'))('what others do in the guild of player %i takes nothing out of his hands', async (seed) => {
  const game = await enterMainScene({ preset: 'leader', setUp: markAsSeen, stage: { seed, fps: 10 } });
  const { stage } = game;
  deliverPushes(game);
  const act = addGuildMates(game, seed);
  const monkey = new Monkey(stage, seed);
  onTestFailed(() => console.info(monkey.trail.join('\n')));
  const fetchGuild = () => {
    EventCenter.dispatchEvent(EventConst.UPDATE_CORPS_SHOW);
    return game.settle();
  };

  for (const page of PAGES) {
    await monkey.follow(page);
    const field = activeUnder(director.scene).find((node) => node.getComponent(EditBox) && isReachable(node));
    const box = field?.getComponent(EditBox);
    if (field && box) {
      stage.tap(field);
      box.string = HALF_A_WORD;
    }
    await fetchGuild();
    for (let deeds = 0; deeds < DEEDS; deeds++) {
      if (stage.shows('CommonRewardView')) await monkey.follow(['CommonRewardView/anywhere']);
      const [guild, views, before] = [guildId(), openViews(), buttons()];
      const deed = act();
      monkey.trail.push(deed);
      await stage.play(1);
      const heard = record();
      await fetchGuild();
      if (guildId() !== guild) {
        expect(
          openViews().filter((path) => !STAYS.includes(path)),
          deed,
        ).toEqual([]);
        break;
      }
      if (guild) expect(heard, deed).toEqual(record());
      expect(openViews(), deed).toEqual(views);
      for (const [place, button] of buttons()) expect(button, deed).toBe(before.get(place) ?? button);
      if (box) expect([EditBox.isTyping, box.string], deed).toEqual([true, HALF_A_WORD]);
    }
    EditBox.endTyping();
    await walkHome(game, monkey);
  }
});
