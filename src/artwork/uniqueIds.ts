import { useId, useMemo } from 'react';

const REFERENCE = /(\sid=["']|url\(["']?#|href=["']#)/g;

/**
 * SVG text with ids of its own. Gradients, masks and clips are found by id, and ids count for the
 * whole page: without this, two drawings would take each other's.
 */
export const withUniqueIds = (svg: string, prefix: string): string =>
  svg.replace(REFERENCE, `$1${prefix}-`);

/** The same for a mounted drawing; text without ids comes back as it is. */
export const useUniqueIds = (svg: string): string => {
  const mounted = useId();
  return useMemo(() => withUniqueIds(svg, mounted.replace(/\W/g, '')), [svg, mounted]);
};
