import { AbyssMode } from '#game/data/tables';
import { freshRound, guardsOf, type Round } from '#server/features/abyss/round';
import { markAsSeen } from '#server/player/presets';
import { atSection } from '#tests/headless/campaign';
import { atLevel, given, type Step, type Stops, see, TROOP, wait } from '../steps';

const BUFFS = [12, 73, 114, 91, 51, 82, 103, 42];

const enter = (round: Partial<Round>): Step[] => [
  given((player) => {
    atSection(3, 3)(player);
    markAsSeen(player);
    player.goods.drug = 3;
    const blood = { [TROOP[1]]: 0, [TROOP[2]]: 3000, 104: 9000 };
    player.abyss = { ...freshRound(), mode: AbyssMode.Normal, distance: 33, cleared: 3, blood, ...round };
    if (!player.abyss.mode) return;
    const [, wounded, fallen] = guardsOf(player).troop;
    player.abyss.guardBlood = { [wounded]: 2000, [fallen]: 0 };
  }),
  'MenuNode/btn_active',
  'ActivityView/abyss',
];
const map = (round: Partial<Round> = {}) => [...enter(round), see('AbyssView/map'), wait(1)];
const offer = (round: Partial<Round>) => [...enter(round), see('Abyss3to1View/card1'), wait(0.6)];
const heroes = [...map(), 'AbyssView/heroes', see('AbyssHeroView/heroes'), wait(1)];
const preview = [...map(), 'floor4', see('AbyssBarrierView/challenge'), wait(1.2)];
const editor = [...preview, 'AbyssBarrierView/challenge', see('AbyssFightView/start'), wait(2.5)];

export default {
  'abyss/AbyssDiffSelView': [atLevel(60), ...enter({ mode: AbyssMode.None }), see('AbyssDiffSelView/normal'), wait(1)],
  'abyss/AbyssView': map(),
  'abyss/AbyssView-nightmare': map({ mode: AbyssMode.Nightmare, cleared: 10, sweepOffers: { 8: [], 9: [], 10: [] } }),
  'abyss/AbyssView-full': map({ cleared: 15 }),
  'abyss/AbyssHelpView': [...map(), 'AbyssView/help'],
  'abyss/Abyss3to1View': offer({ offer: BUFFS.slice(0, 3) }),
  'abyss/Abyss3to1View-oneOnly': offer({ cleared: 4, offer: BUFFS.slice(3, 6) }),
  'abyss/AbyssBuffView': [...map({ buffs: BUFFS }), 'AbyssView/buffs', wait(0.8)],
  'abyss/AbyssBuffView-empty': [...map(), 'AbyssView/buffs', wait(0.5)],
  'abyss/AbyssHeroView': heroes,
  'abyss/AbyssHeroReviveView': [...heroes, `hero${TROOP[1]}`, wait(0.5)],
  'abyss/AbyssBarrierView': preview,
  'abyss/AbyssFightView': editor,
  'abyss/AbyssFightView-fight': [...editor, 'AbyssFightView/start', wait(3)],
} satisfies Stops;
