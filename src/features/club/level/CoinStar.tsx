import { Icon } from '@/Components/Atoms/Icon';
import { useAppContextProvider } from '@/core/appContext';

import { avatarOf } from './rules';

/** The small avatar of the level that the member's points reach. */
export function CoinStar({ width, height }: { width: number; height: number }) {
  const { userPoints } = useAppContextProvider();
  const level = avatarOf(Number(userPoints));
  return level ? <Icon iconName={`avatar-tier-${level}`} width={width} height={height} /> : null;
}
