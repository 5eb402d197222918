/*
 * Keeps four sheets mounted and turns the active tab into their visible flags, so a sheet that
 * closes keeps its state, such as a choice it still follows.
 */
import { useAppContextProvider } from '@/core/appContext';
import { useUserSession } from '@/features/account';

import { AppMenu } from './AppMenu';
import { BrandSelectorMenu } from './BrandSelectorMenu';
import { QrMenu } from './QrMenu';
import { RestaurantMenu } from './RestaurantMenu';
import type { SheetProps, Tab } from './tabs';

/** The four sheets that rise above the bar. */
export function Sheets({ active, ...place }: Omit<SheetProps, 'visible'> & { active: Tab }) {
  const { isLoggedIn } = useUserSession();
  const { userLevel, userPoints } = useAppContextProvider();
  // With 'qr' active only QrMenu gets visible true; 'home' has no sheet, so all four get false.
  const sheet = (tab: Tab) => ({ visible: active === tab, ...place });
  return (
    <>
      <RestaurantMenu {...sheet('restaurant')} isLoggedIn={isLoggedIn} />
      <BrandSelectorMenu {...sheet('brand-selector')} />
      <QrMenu {...sheet('qr')} isLoggedIn={isLoggedIn} />
      <AppMenu {...sheet('menu')} {...{ isLoggedIn, userLevel, userPoints }} />
    </>
  );
}
