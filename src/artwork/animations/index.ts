export { coinBronzeAnimation } from './coinBronze';
export { coinGoldAnimation } from './coinGold';
export { coinSilverAnimation } from './coinSilver';
export { levelProgressFrame, type LevelBounds } from './levelProgress';
export { progressBarAnimation } from './progressBar';
