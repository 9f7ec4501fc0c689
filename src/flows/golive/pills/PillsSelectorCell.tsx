import { StyleSheet, View } from 'react-native';
import { splice } from '@/domain/basics/splice';
import { useGoLiveNavigation } from '@/flows/golive/useGoLiveNavigation';
import { Pill } from './Pill';
import type { PillsSelectorParams } from './PillsSelectorParams';
import { PlusButton } from './PlusButton';

/** Shows the chosen items, with a button to choose more. */
export const PillsSelectorCell = <Item,>(params: PillsSelectorParams<Item>) => {
  const { title, selected, onChange, pillTitle, pillImage, pillDisabled, maxItems } = params;
  const { push } = useGoLiveNavigation();
  return (
    <View style={styles.row}>
      {selected.map((item, i) => (
        <Pill
          // biome-ignore lint/suspicious/noArrayIndexKey: items have no id that the selector knows
          key={i}
          title={pillTitle(item)}
          image={pillImage?.(item)}
          isSelected={false}
          isDisabled={pillDisabled?.(item)}
          onClear={() => onChange(splice(selected, i, 1))}
        />
      ))}
      {(maxItems === undefined || selected.length < maxItems) && (
        <PlusButton
          label={`Add ${title}`}
          // The cast is safe: the page calls these functions only with the items given here.
          onPress={() => push('_pillSelector', params as unknown as PillsSelectorParams)}
        />
      )}
    </View>
  );
};

const styles = StyleSheet.create({ row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center' } });
