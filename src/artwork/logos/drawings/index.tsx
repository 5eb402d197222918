/*
 * Turns a drawing's name into the component that draws it. The table pairs each name with a
 * component and, for some, a set of props; DrawingByName looks up the pair and spreads those props
 * onto the component. They end up on the root svg, where they win over the size written in the
 * drawing's own text. A caller passes nothing but the name, so a size that differs from the
 * artwork has to be set in the table.
 */
import { type ComponentType } from 'react';
import { Platform } from 'react-native';

import { type DrawingProps } from '../svgDrawing';
import { type DrawingName } from './boxes';
import { AvatarSvg, VelariArrowSvg, VelariLogoSvg } from './clubPictures';
import {
  DorrelHeaderLogoSvg,
  KiroHeaderLogoSvg,
  PelliniHeaderLogoSvg,
  QuentaHeaderLogoSvg,
} from './headerLogos';
import {
  CloseSvg,
  DorrelNavSelectorSvg,
  KiroNavSelectorSvg,
  NavSelectorSvg,
  PelliniNavSelectorSvg,
  QuentaNavSelectorSvg,
  SelectorTextSvg,
} from './navigationSelectors';
import {
  CalendarArrowLeftSvg,
  CalendarArrowRightSvg,
  MenuImageBlackSvg,
  MenuImageSvg,
  NotificationImageBlackSvg,
  NotificationImageSvg,
} from './pictures';
import {
  ArdellLogoSvg,
  DizereVideMenuLogoSvg,
  DorrelSideMenuLogoSvg,
  KiroSideMenuLogoSvg,
  PelliniSideMenuLogoSvg,
} from './sideMenuLogos';

/**
 * Replaces width and height but leaves the viewBox, so the artwork is fitted inside the square: a
 * mark of 400 × 114 shrinks by 0.0625 to about 25 × 7.
 */
const small = { width: 25, height: 25 };
const belowStatusBar = { top: Platform.OS === 'ios' ? 20 : null };

/**
 * The Record type makes a forgotten or misspelt name a compile error. The sizes that come out must
 * equal those in `boxes`, which the logo tests compare name by name.
 */
const drawings: Record<DrawingName, [ComponentType<DrawingProps>, DrawingProps?]> = {
  'logo-menu-lateral-kiro': [KiroSideMenuLogoSvg],
  'logo-menu-lateral-dorrels': [DorrelSideMenuLogoSvg],
  'logo-menu-lateral-pellini': [PelliniSideMenuLogoSvg],
  'logo-menu-lateral-quentas': [DizereVideMenuLogoSvg],
  'logo-velari': [VelariLogoSvg],
  'arrow-velari': [VelariArrowSvg],
  avatar: [AvatarSvg],
  'logo-ardell': [ArdellLogoSvg],
  'selector-navigation-dorrel': [DorrelNavSelectorSvg, small],
  'selector-navigation-kiro': [KiroNavSelectorSvg, small],
  'selector-navigation-quentas': [QuentaNavSelectorSvg, small],
  'selector-navigation-pellini': [PelliniNavSelectorSvg, small],
  'selector-navigation': [NavSelectorSvg],
  'selector-text': [SelectorTextSvg],
  close: [CloseSvg, small],
  logoHeaderKiro: [KiroHeaderLogoSvg, belowStatusBar],
  logoHeaderDorrel: [DorrelHeaderLogoSvg],
  logoHeaderDizerev: [QuentaHeaderLogoSvg, belowStatusBar],
  logoHeaderPellini: [PelliniHeaderLogoSvg, belowStatusBar],
  imageMenu: [MenuImageSvg],
  imageNotification: [NotificationImageSvg],
  imageMenuBlack: [MenuImageBlackSvg],
  imageNotificationBlack: [NotificationImageBlackSvg],
  'arrow-right-calendar': [CalendarArrowRightSvg],
  'arrow-left-calendar': [CalendarArrowLeftSvg],
};

export default function DrawingByName({ name }: { name: DrawingName }) {
  // `props` is undefined for entries with a component alone, and spreading undefined adds nothing.
  const [Drawing, props] = drawings[name];
  return <Drawing {...props} />;
}
