import { type ParamListBase, type RouteProp, useIsFocused } from '@react-navigation/native';
import { type ReactNode, useEffect, useEffectEvent } from 'react';

import { useGoBack } from '@/core/navigation';
import { currentMember, useAppSelector } from '@/core/store';

/** Who was signed in when a screen opened, by its key. */
const openedBy = new Map<string, ReturnType<typeof currentMember>>();

interface OfOnePersonProps {
  route: RouteProp<ParamListBase>;
  children: ReactNode;
}

/**
 * For a screen that tells of a member's own. A browser's way back outlasts their session, and leads
 * whoever comes after them past it. What a guest has opened stays while they sign in.
 */
export function OfOnePerson({ route: { key }, children }: OfOnePersonProps) {
  const member = useAppSelector(currentMember);
  if (!openedBy.has(key)) openedBy.set(key, member);
  const opener = openedBy.get(key);
  const isTheirs = opener === undefined || opener === member;

  // From behind another screen, the way on would close that one.
  const isFocused = useIsFocused();
  const passBy = useEffectEvent(useGoBack());
  useEffect(() => {
    if (!isTheirs && isFocused) passBy();
  }, [isTheirs, isFocused]);
  return isTheirs && children;
}
