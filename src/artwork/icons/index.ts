// To colour a picture, hand the colour to the drawing as `color`: lines and solid parts both take `currentColor`,
// and pictures with colours of their own ignore it. A few pictures hold gradients, whose ids are unique among the
// pictures but not among several drawings of the same one: the component makes them so.
import { actions } from './actions';
import { arrows } from './arrows';
import { brandChps } from './brandChps';
import { brandsPay } from './brandsPay';
import { common } from './common';
import { communication } from './communication';
import { flags } from './flags';
import { human } from './human';
import { objects } from './objects';
import { restaurantFeatures } from './restaurantFeatures';
import { securityAndPrivacy } from './securityAndPrivacy';
import { signs } from './signs';
import { social } from './social';
import { tierAvatars } from './tierAvatars';
import { timeAndNavigation } from './timeAndNavigation';
import { ICONS_MAPPING } from './names';

export { ICONS, ICONS_MAPPING } from './names';

export const iconSets = {
  flags,
  tierAvatars,
  common,
  arrows,
  signs,
  actions,
  communication,
  timeAndNavigation,
  human,
  objects,
  securityAndPrivacy,
  restaurantFeatures,
  social,
  brandChps,
  brandsPay,
};

const pictures: Readonly<Record<string, string>> = Object.assign({}, ...Object.values(iconSets));

/** The picture of a name as SVG text; nothing for a name that does not exist. */
export const iconSvg = (name: string): string | undefined => pictures[ICONS_MAPPING[name] ?? ''];
