import { logo } from '@/artwork/logos/wordmarks';
import { SvgDrawing } from '@/Components/Atoms/Svg';

/** The club's name as the account screens greet with it. */
export const ClubWordmark = ({ width = 91, height = 24 }: { width?: number; height?: number }) => (
  <SvgDrawing xml={logo.velariBig} width={width} height={height} accessibilityLabel="Velari" />
);
