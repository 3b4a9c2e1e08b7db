/** Other players: their line in a ranking, their card, and the signs of a duel. */
export * from './ArenaPlayerInfoView';
export * from './ArenaRankItem';
export * from './ArenaRewardRankItem';
export * from './duel';
export * from './playerActions';
