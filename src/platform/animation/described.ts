/**
 * Props that present a labelled animation to screen readers as an image, and hide one whose label
 * is missing or empty.
 */
export const described = (label: string | undefined) =>
  label
    ? { accessible: true, accessibilityRole: 'image' as const, accessibilityLabel: label }
    : { 'aria-hidden': true };
