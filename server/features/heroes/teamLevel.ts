/** The team's level, which every hero shares. */
import { configFile } from '#config/index';
import { EQUIPMENT_LEVELS } from '#config/unlocks';
import { rewardsOfRow } from '#game/rules/rewards';
import type { Feature } from '../../core/Feature';
import { refuse } from '../../core/Refusal';
import { addDeed } from '../../player/deeds';
import { charge, grant } from '../../player/goods';
import { standing } from '../../player/standings';

const AT_LAST_LEVEL = {
  en: 'Your squad has reached the highest level.',
  zh: '战队已达到最高等级',
  tw: '戰隊已達到最高等級',
  id: 'Regu sudah mencapai level tertinggi.',
};

export const handlers: Feature = {
  hero_new_levelUp({ player }) {
    const before = { level: player.level, power: standing(player, 'power') };
    const price = configFile.teamGrades.find((row) => row.level === player.level + 1) ?? refuse(AT_LAST_LEVEL);
    charge(player, { gold: price.costGold, exp: price.upgradeExp });
    player.level++;
    addDeed(player, 'levelUp');
    const prize = configFile.teamUpgradeReward.find((row) => row.level === player.level);
    const rewards = prize ? grant(player, rewardsOfRow(prize)) : {};
    const pos = EQUIPMENT_LEVELS.indexOf(player.level) + 1;
    return { levelUp: [before.level, player.level], power: [before.power, standing(player, 'power')], rewards, pos };
  },
};
