/** From the navy of a star's shaded faces to the blue of its rim. */
export const navyRamp: [offset: number, color: string][] = [
  [0, '#181847'],
  [0.03, '#1C2054'],
  [0.111, '#243370'],
  [0.202, '#2D4387'],
  [0.306, '#314E95'],
  [0.432, '#33579E'],
  [0.601, '#345CA2'],
  [1, '#355DA3'],
];
