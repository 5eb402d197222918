/*
 * Draws a brand's chip as an icon of one of three fixed sizes, with the brand's name as its
 * accessibility label.
 */
import { Icon } from '@/Components/Atoms/Icon';

const sizes = {
  small: { width: 52, height: 20 },
  medium: { width: 73, height: 28 },
  large: { width: 113, height: 56 },
};

/**
 * A key that is missing here still asks for its icon, but without a label.
 */
export const chipNames: Record<string, string | undefined> = {
  dorrels: 'Dorrel Sandera',
  kiro: 'Kiro',
  dizerev: 'Zelt Quenta',
  pellini: 'Pellini',
  club: 'Velari',
};

interface BrandChipProps {
  /** Name of a chip picture: a brand's key or "club". */
  brand: string;
  size?: keyof typeof sizes;
}

export function BrandChip({ brand, size = 'small' }: BrandChipProps) {
  return <Icon iconName={brand} accessibilityLabel={chipNames[brand]} {...sizes[size]} />;
}
