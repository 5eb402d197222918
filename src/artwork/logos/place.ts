export interface Placing {
  x?: number;
  y?: number;
  scale?: number;
  scaleY?: number;
}

const twoDecimals = (value: number) => Math.round(value * 100) / 100;

/**
 * Path data scaled and then moved. It takes absolute M, L, H, V, C, Q and Z only, which is how
 * the artwork is written: without a transform, gradients and clips keep the drawing's own units.
 */
export const place = (
  path: string,
  { x = 0, y = 0, scale = 1, scaleY = scale }: Placing,
): string => {
  const toX = (value: number) => twoDecimals(x + value * scale);
  const toY = (value: number) => twoDecimals(y + value * scaleY);
  return path.replace(/([MLHVCQZ])([^MLHVCQZ]*)/g, (_, command: string, values: string) => {
    if (command === 'Z') return command;
    const numbers = values.trim().split(/[ ,]+/).map(Number);
    const placed = numbers.map((value, i) =>
      command === 'V' || (command !== 'H' && i % 2 === 1) ? toY(value) : toX(value),
    );
    return command + placed.join(' ');
  });
};
