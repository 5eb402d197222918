import { usePreventRemove } from '@react-navigation/native';

import { useNavigation } from '@/core/navigation';

/** Whoever went back now would not learn how it ended. Other ways, as through the bar, stay open. */
export function useStayWhile(isBusy: boolean) {
  const navigation = useNavigation();
  usePreventRemove(isBusy, ({ data: { action } }) => {
    if (action.type === 'NAVIGATE') navigation.dispatch(action);
  });
}
