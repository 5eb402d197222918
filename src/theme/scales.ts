/**
 * Fixed steps for spacing and corner radii; each member's name ends in its value, so `spacer12` is
 * 12.
 */
export enum Spacer {
  spacer2 = 2,
  spacer4 = 4,
  spacer8 = 8,
  spacer12 = 12,
  spacer16 = 16,
  spacer20 = 20,
  spacer24 = 24,
  spacer32 = 32,
  spacer40 = 40,
  spacer48 = 48,
  spacer64 = 64,
  spacer80 = 80,
}

export enum BorderRadius {
  border0 = 0,
  border2 = 2,
  border4 = 4,
  border8 = 8,
  border10 = 10,
  border16 = 16,
  border24 = 24,
  border32 = 32,
}

/**
 * Names such as `spacer8`, not the numbers.
 */
export type SpacerName = keyof typeof Spacer;
export type BorderRadiusName = keyof typeof BorderRadius;
