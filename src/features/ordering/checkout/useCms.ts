/*
 * Looks content parameters up by name in the store's `cms` state. An empty value is kept as it is;
 * only a missing one gives way to `fallback`.
 */
import { getCmsDataThunk } from '@/core/cms';
import { useAppDispatch, useAppSelector } from '@/core/store';

/** Named parameters of the content service. */
export function useCms() {
  const dispatch = useAppDispatch();
  const { fullData, isLoading, called } = useAppSelector(state => state.cms);
  return {
    loading: isLoading,
    called,
    getCmsData: () => dispatch(getCmsDataThunk()),
    getCmsDataParam: (variable: string, fallback = '') =>
      fullData.find(param => param.variable === variable)?.valor ?? fallback,
  };
}
