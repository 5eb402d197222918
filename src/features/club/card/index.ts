// Comes with the first screen, for the bar: nothing here may need more of the club.
export { useMemberQR } from './useMemberQR';
