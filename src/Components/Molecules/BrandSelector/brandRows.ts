import { svg } from '@/artwork/logos/brandRows';
import { Colors } from '@/theme';

const { general, dorrels, kiro, npellini } = Colors;

/** The rows from top to bottom. A key is the brand's theme name in lower case. */
export const brandRows = [
  {
    key: 'dorrels',
    label: 'Dorrel Sandera',
    background: dorrels.primary.blue[1],
    xml: svg.dorrels,
  },
  { key: 'kiro', label: 'Kiro', background: kiro.primary[0], xml: svg.kiro },
  { key: 'dizerev', label: 'Zelt Quenta', background: general.neutral.white, xml: svg.dizerev },
  { key: 'pellini', label: 'Pellini', background: npellini.primary.green[0], xml: svg.npellini },
] as const;

export type BrandRow = (typeof brandRows)[number];
export type BrandKey = BrandRow['key'];
