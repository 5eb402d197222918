export { ArdellSvg, type ArdellSvgProps } from './ArdellSvg';
export {
  ClubBadgeSvg,
  DorrelBadgeSvg,
  KiroBadgeSvg,
  PelliniBadgeSvg,
  QuentaBadgeSvg,
} from './badges';
export { svg } from './brandRows';
export { logo } from './wordmarks';
