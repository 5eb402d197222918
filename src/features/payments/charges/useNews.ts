import { useEffect, useState } from 'react';

import { settleCharge } from './record';

/** Whether people are told of a payment for the first time; unset until that is known. */
export function useNews(order: string) {
  const [isNews, setIsNews] = useState<boolean>();
  useEffect(() => void settleCharge(order).then(charge => setIsNews(!!charge)), [order]);
  return isNews;
}
