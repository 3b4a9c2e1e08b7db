/** The ten badges: their pictures and names. */
import { Data } from '#game/data/Data';

export const getBadgeIcon = (badge: number) => `images/arena/badge/badge_icon_${badge}`;

export const badgeRow = (badge: number) => Data.arenaRankRewardsConfig.find(({ id }) => id === badge);

/** The text key of a badge's name. */
export const badgeName = (badge: number) => badgeRow(badge)?.des ?? '';
