/*
 * Draws arrows, chevrons and a few related signs on the 24 × 24 canvas. Each entry is one path
 * that line strokes in currentColor with round ends and icon wraps into a finished SVG text. The
 * Big ones reach further across the canvas and set their own stroke width instead of the default
 * 2.
 */
import { icon, line } from './svg';

/**
 * Head and shaft share their tip: arrowLeft runs its shaft to 6, 12, jumps to 10, 8 and passes
 * through 6, 12 again on its way to 10, 16.
 */
export const arrows = {
  arrowLeft: icon(line('M18 12h-12m4-4l-4 4 4 4')),
  arrowRight: icon(line('M6 12h12m-4-4l4 4-4 4')),
  arrowUp: icon(line('M12 18v-12m-4 4l4-4 4 4')),
  arrowDown: icon(line('M12 6v12m-4-4l4 4 4-4')),
  arrowLeftBig: icon(line('M18.86 12h-13.72m6-6l-6 6 6 6', 1.714)),
  arrowRightBig: icon(line('M5.14 12h13.72m-6-6l6 6-6 6', 1.714)),
  arrowUpBig: icon(line('M12 19.71V5.14M5.14 12L12 5.14 18.86 12', 1.714)),
  arrowDownBig: icon(line('M12 4.29V18.86M5.14 12L12 18.86 18.86 12', 1.714)),
  arrowRightUpBig: icon(line('M6 18l11.75-11.75m-9 0h9v9', 1.714)),
  chevronLeft: icon(line('M14 6l-6 6 6 6')),
  chevronRight: icon(line('M10 6l6 6-6 6')),
  chevronUp: icon(line('M6 14l6-6 6 6')),
  chevronDown: icon(line('M6 10l6 6 6-6')),
  chevronLeftBig: icon(line('M15 3l-9 9 9 9', 2.4)),
  chevronRightBig: icon(line('M9 3l9 9-9 9', 2.4)),
  chevronUpBig: icon(line('M3 16l9-9 9 9', 2.4)),
  chevronDownBig: icon(line('M3 9l9 9 9-9', 2.4)),
  switch: icon(line('M4 16l4 4 4-4m-4 4v-14a2 2 0 0 1 2-2h1m9 4l-4-4-4 4m4-4v14a2 2 0 0 1-2 2h-1')),
  exit: icon(line('M6.67 4h-.67a2 2 0 0 0-2 2v12a2 2 0 0 0 2 2h.67m3.33-8h10m-4-4l4 4-4 4')),
  download: icon(
    line(
      'M12 4.55v10.35m-4.4-4.4l4.4 4.4 4.4-4.4m-11.85 4v3a2 2 0 0 0 2 2h10.9a2 2 0 0 0 2-2v-3',
      1.9,
    ),
  ),
  externalLink: icon(
    line(
      'M10.5 4H6A2 2 0 0 0 4 6V18A2 2 0 0 0 6 20H18A2 2 0 0 0 20 18V13.5M14.5 4H20V9.5M20 4L12 12',
      1.8,
    ),
  ),
  reload: icon(
    line(
      'M4.29 12a7.71 7.71 0 0 1 7.71-7.71 8.36 8.36 0 0 1 5.78 2.35l1.93 1.93m0-4.28v4.28h-4.28m4.28 3.43a7.71 7.71 0 0 1-7.71 7.71 8.36 8.36 0 0 1-5.78-2.35l-1.93-1.93m4.28 0h-4.28v4.28',
      1.714,
    ),
  ),
} as const;
