import { type ReactNode, useEffect, useRef, useState } from 'react';
import { TouchableOpacity, View, type ViewStyle } from 'react-native';
import { ArrowDownIcon } from '@/components/icons/ArrowDownIcon';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Typography } from '@/components/look/Typography';
import { AppHoldItem } from '@/components/menus/AppHoldItem';
import { AppMenu } from '@/components/menus/AppMenu';
import { FieldContainer } from '@/flows/seller-application/account/FieldContainer';

interface Option<Value> {
  label: string;
  value: Value;
}

interface SelectFieldProps<Value> {
  /** The choices of the field's menu. Without them, a press calls `onPress`. */
  options?: Option<Value>[];
  value?: Value;
  text?: string;
  placeholder?: string;
  invalid?: boolean;
  menuWidth?: number;
  label: string;
  style?: ViewStyle;
  renderField?: (value: Value | undefined) => ReactNode;
  renderOption?: (option: Option<Value>) => ReactNode;
  onChange?: (value: Value) => void;
  onPress?: () => void;
}

/** Delay before an invalid field turns red, in ms. By then the opened page covers it, or the menu's choice is set. */
const TIME_TO_CHOOSE = 350;

export const SelectField = <Value extends string>({
  options,
  value,
  text = options?.find((option) => option.value === value)?.label,
  placeholder = 'Please select',
  invalid,
  menuWidth,
  label,
  style,
  renderField,
  renderOption,
  onChange,
  onPress,
}: SelectFieldProps<Value>) => {
  const { rpx } = useResponsiveContext();
  const [interacted, setInteracted] = useState(false);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);
  const noteInteraction = () => {
    timer.current ??= setTimeout(() => setInteracted(true), TIME_TO_CHOOSE);
  };
  const field = (
    <FieldContainer invalid={invalid && interacted}>
      <View
        style={{ flexDirection: 'row', alignItems: 'center', paddingLeft: rpx(14), paddingRight: rpx(8) }}
      >
        <View style={{ flex: 1 }}>
          {renderField?.(value) ?? (
            <Typography.Text
              semiBold
              numberOfLines={1}
              adjustsFontSizeToFit
              size={rpx(14)}
              color={text ? '#fff' : '#8e8e8eb3'}
            >
              {text || placeholder}
            </Typography.Text>
          )}
        </View>
        <ArrowDownIcon size={rpx(24)} />
      </View>
    </FieldContainer>
  );
  if (!options)
    return (
      <TouchableOpacity
        accessibilityRole="button"
        accessibilityLabel={label}
        onPress={() => {
          onPress?.();
          noteInteraction();
        }}
        style={style}
      >
        {field}
      </TouchableOpacity>
    );
  return (
    <AppHoldItem
      presentOnPress
      matchItemWidth={menuWidth === undefined}
      menuSize={{ height: rpx(44) * options.length }}
      onDismiss={noteInteraction}
      style={style}
      component={({ close }) => (
        <AppMenu style={menuWidth !== undefined && { width: menuWidth }}>
          {options.map((option, index) => (
            <AppMenu.Item
              key={option.value}
              title={option.label}
              isFirst={index === 0}
              onPress={() => close(() => onChange?.(option.value))}
            >
              {renderOption?.(option)}
            </AppMenu.Item>
          ))}
        </AppMenu>
      )}
    >
      <View accessibilityLabel={label}>{field}</View>
    </AppHoldItem>
  );
};
