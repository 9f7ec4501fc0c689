/*
 * Lists the US states with a search and hands the chosen one back. Codes serve as items, keys and
 * selection, while the search and the rows both use the text from `formatUSState`, so the search
 * works on what the user sees.
 */
import { SelectList } from '@/components/forms/SelectList';
import { Typography } from '@/components/look/Typography';
import { useStatusBarStyle } from '@/components/navigation/useStatusBarStyle';
import { formatUSState } from '@/domain/address/usStates';
import { isFoundBy } from '@/domain/basics/isFoundBy';
import { US_STATES } from '@/domain/enums/addresses';
import { usePageViewTracking } from '@/services/analytics/usePageViewTracking';
import type { StateSelectParams } from './AddressParamList';
import { useAddressNavigation } from './useAddressNavigation';

const StateSelectPageContent = ({ state, onSelectState, onPageViewed }: StateSelectParams) => {
  const navigation = useAddressNavigation();
  useStatusBarStyle('dark');
  usePageViewTracking((events) => onPageViewed?.(events));
  return (
    <SelectList
      items={US_STATES}
      keyExtractor={(code) => code}
      selected={state}
      filter={(search, code) => isFoundBy(search, formatUSState(code))}
      renderItem={({ item }) => <Typography.Text>{formatUSState(item)}</Typography.Text>}
      onSelect={(code) => {
        // The page keeps no choice itself: it reports the code through the route's callback, if
        // there is one, before it leaves.
        onSelectState?.(code);
        navigation.goBack();
      }}
    />
  );
};
export default StateSelectPageContent;
