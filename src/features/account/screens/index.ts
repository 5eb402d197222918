export { FavoriteBrandScreen } from './FavoriteBrandScreen';
export { WelcomeScreen } from './WelcomeScreen';
