import { useRef } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { SelectorCell } from '@/components/cells/SelectorCell';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';
import { AppMenu } from '@/components/menus/AppMenu';
import { defaultPosStrategyFactory } from '@/components/menus/defaultPosStrategyFactory';
import { HoldItem, type HoldItemHandle } from '@/components/menus/HoldItem';

interface PickerDropProps<Value> {
  data: { label: string; value: Value }[];
  selectedValue?: Value;
  onValueChange: (value: Value) => void;
  placeholderText: string;
  disabled?: boolean;
  loadingSpinner?: boolean;
}

/** A select field with a dropdown menu. */
export const PickerDrop = <Value extends string>({
  data,
  selectedValue,
  onValueChange,
  placeholderText,
  disabled,
  loadingSpinner,
}: PickerDropProps<Value>) => {
  const { rpx } = useResponsiveContext();
  const list = useRef<HoldItemHandle>(null);
  const maxHeight = rpx(150);
  return (
    <HoldItem
      ref={list}
      posStrategy={defaultPosStrategyFactory({ matchItemWidth: true, menuSize: { height: maxHeight } })}
      component={({ close }) => (
        <AppMenu>
          <ScrollView style={{ maxHeight }}>
            {data.map(({ label, value }) => (
              <AppMenu.Item
                key={value}
                title={label}
                checked={value === selectedValue}
                contentContainerStyle={value === selectedValue && styles.chosen}
                textStyle={value === selectedValue && styles.chosenText}
                onPress={() => {
                  onValueChange(value);
                  close();
                }}
              />
            ))}
          </ScrollView>
        </AppMenu>
      )}
    >
      <SelectorCell
        value={data.find(({ value }) => value === selectedValue)?.label}
        placeholder={placeholderText}
        readonly={disabled || !data.length}
        loading={loadingSpinner}
        onPress={() => list.current?.present()}
        style={disabled && styles.disabled}
      />
    </HoldItem>
  );
};

const styles = StyleSheet.create({
  chosen: { backgroundColor: Colors.Purple },
  chosenText: { color: Colors.White },
  disabled: { backgroundColor: Colors.Gray10 },
});
