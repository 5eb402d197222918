export { ElClubScreen } from './ElClubScreen';
