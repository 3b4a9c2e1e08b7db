/** Goods and heroes in their frames. */
export * from '../CommonRewardItem';
export * from './BarrierRwdItem';
export * from './ChestTip';
export * from './CommonHero';
export * from './CommonHeroItemTemp';
export * from './CommonRewardItemTemp';
export * from './FighterCard';
export * from './Goods';
export * from './HeroHead';
export * from './HeroItem';
export * from './Lineup';
export * from './PlayerHead';
export * from './PreviewGoodsClick';
export * from './Prize';
export * from './RankRow';
export * from './templates';
