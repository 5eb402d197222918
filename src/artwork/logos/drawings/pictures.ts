/*
 * Draws the menu, the bell and the calendar arrows. Small factories hold what the variants share,
 * and each export supplies only its stroke or its outline. The stroke is inserted into the path
 * element as written, so it has to be valid SVG attributes.
 */
import { svgDrawing } from '../svgDrawing';
import { filledEvenOdd, path, svgText } from '../svgText';

const menu = (stroke: string) =>
  svgDrawing(
    svgText(
      { width: 32, height: 32 },
      path(`stroke-linecap="round" ${stroke}`, 'M5.5 9H26.5M5.5 16H20.5M5.5 23H14.5'),
    ),
  );

export const MenuImageSvg = menu('stroke="white" stroke-width="2"');
/**
 * Without a stroke-width SVG falls back to 1, so these lines are half as thick as the white ones.
 */
export const MenuImageBlackSvg = menu('stroke="#251F14"');

/**
 * Two paths, because only the open curve below the bell has ends that need round caps.
 */
const bell = (stroke: string) =>
  svgDrawing(
    svgText(
      { width: 24, height: 24 },
      path(
        stroke,
        'M12 2.5C8.4 2.5 6 5.2 6 8.7V12.6L4.1 16C3.7 16.8 4.2 17.6 5 17.6H19C19.8 17.6 20.3 16.8 19.9 16L18 12.6V8.7C18 5.2 15.6 2.5 12 2.5Z',
      ),
      path(
        `stroke-linecap="round" ${stroke}`,
        'M9.7 20.4C10 21.1 10.9 21.6 12 21.6S14 21.1 14.3 20.4',
      ),
    ),
  );

export const NotificationImageSvg = bell('stroke="white" stroke-width="2"');
export const NotificationImageBlackSvg = bell('stroke="#474033"');

const chevron = (outline: string) =>
  svgDrawing(svgText({ width: 8, height: 12 }, filledEvenOdd('#434343', outline)));

export const CalendarArrowRightSvg = chevron(
  'M0.9 0.9A1 1 0 0 1 2.3 0.9L6.7 5.3A1 1 0 0 1 6.7 6.7L2.3 11.1A1 1 0 0 1 0.9 9.7L4.6 6L0.9 2.3A1 1 0 0 1 0.9 0.9Z',
);
/**
 * The right arrow mirrored: each x becomes 8 - x, as 0.9 becomes 7.1, and the arcs' sweep flag
 * turns from 1 to 0.
 */
export const CalendarArrowLeftSvg = chevron(
  'M7.1 0.9A1 1 0 0 0 5.7 0.9L1.3 5.3A1 1 0 0 0 1.3 6.7L5.7 11.1A1 1 0 0 0 7.1 9.7L3.4 6L7.1 2.3A1 1 0 0 0 7.1 0.9Z',
);
