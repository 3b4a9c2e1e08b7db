/** Drawings upgrade one of the three bombs, chosen at random. */
import { configFile } from '#config/index';
import { pick } from '../../core/dice';
import type { Feature } from '../../core/Feature';
import { refuse } from '../../core/Refusal';
import { canPay, charge } from '../../player/goods';
import type { Player } from '../../player/Player';
import { ATTACKS, type Attack, type Board, runningBoard } from './state';

const ALL_AT_TOP = { en: 'Max Level', zh: '已满级', tw: '已滿級', id: 'Level Maks' };

export const damagesAt = (kind: Attack, level: number) =>
  configFile.beastPropUpgrades.find((row) => row.propType === kind && row.propLevel === level)?.upgradeForHurt;

export const upgradesDone = ({ levels }: Board) => ATTACKS.reduce((sum, kind) => sum + levels[kind] - 1, 0);

const improvable = ({ levels }: Board) => ATTACKS.filter((kind) => damagesAt(kind, levels[kind] + 1));

function priceOf(board: Board) {
  const next = upgradesDone(board) + 1;
  return { drawing: configFile.beastDrawingConsumes.find((row) => row.propUpgradeTime === next)?.drawing ?? 0 };
}

export const canUpgrade = (player: Player, board: Board) =>
  improvable(board).length > 0 && canPay(player, priceOf(board));

export const handlers: Feature = {
  beast_prop_upgrade(call) {
    const board = runningBoard(call);
    if (improvable(board).length === 0) refuse(ALL_AT_TOP);
    charge(call.player, priceOf(board));
    const propType = pick(call.random, improvable(board));
    board.levels[propType]++;
    return { propType };
  },
};
