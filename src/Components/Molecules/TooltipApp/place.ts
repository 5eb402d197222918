/**
 * Works out the left and top of a tooltip in window coordinates. The wanted side is kept if the
 * tooltip fits there, otherwise bottom is tried and then top; the result is finally held inside
 * the screen's margins.
 */
export type Placement = 'top' | 'bottom' | 'left' | 'right';

export interface Box {
  x: number;
  y: number;
  width: number;
  height: number;
}

const GAP = 8;
const MARGIN = 12;

/**
 * If `most` falls below `least`, as for a tooltip wider than the screen, `least` wins and the
 * tooltip starts at the margin.
 */
const within = (value: number, least: number, most: number) =>
  Math.max(least, Math.min(value, most));

/** Where a tooltip stands beside an element; above or below it where the sides have no room. */
export function placeTooltip(
  element: Box,
  tooltip: { width: number; height: number },
  screen: { width: number; height: number },
  wanted: Placement,
) {
  const right = element.x + element.width;
  const bottom = element.y + element.height;
  const fits = {
    top: element.y - GAP - tooltip.height >= MARGIN,
    bottom: bottom + GAP + tooltip.height <= screen.height - MARGIN,
    left: element.x - GAP - tooltip.width >= MARGIN,
    right: right + GAP + tooltip.width <= screen.width - MARGIN,
  };
  // Top is the last resort and isn't checked again, so there the clamping below can push the
  // tooltip over the element.
  const side = fits[wanted] ? wanted : fits.bottom ? 'bottom' : 'top';

  const x = {
    top: element.x + (element.width - tooltip.width) / 2,
    bottom: element.x + (element.width - tooltip.width) / 2,
    left: element.x - GAP - tooltip.width,
    right: right + GAP,
  }[side];
  const y = {
    top: element.y - GAP - tooltip.height,
    bottom: bottom + GAP,
    left: element.y + (element.height - tooltip.height) / 2,
    right: element.y + (element.height - tooltip.height) / 2,
  }[side];
  // An element at x 10, 20 wide, with a tooltip 187 wide gives x = 10 + (20 - 187) / 2 = -73.5,
  // which becomes 12.
  return {
    left: within(x, MARGIN, screen.width - MARGIN - tooltip.width),
    top: within(y, MARGIN, screen.height - MARGIN - tooltip.height),
  };
}
