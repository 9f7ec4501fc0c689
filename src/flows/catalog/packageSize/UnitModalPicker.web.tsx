import { HStack } from '@/components/layout/HStack';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';
import { FontFamily } from '@/components/look/FontFamily';
import { Typography } from '@/components/look/Typography';
import type { UnitModalPickerProps } from './UnitModalPicker';

export type { UnitModalPickerProps };

/** On the web a plain `<select>` replaces the modal. */
export const UnitModalPicker = ({ items, value, update }: UnitModalPickerProps) => {
  const { rpx } = useResponsiveContext();
  const isOffered = items.some((item) => item.value === value);
  return (
    <HStack style={{ gap: rpx(4) }}>
      <Typography.Text color={Colors.Gray2}>{'Unit '}</Typography.Text>
      <select
        aria-label="Unit"
        value={value}
        onChange={({ target }) => update(target.value)}
        style={{
          border: 'none',
          borderRadius: rpx(6),
          padding: `${rpx(4)}px ${rpx(6)}px`,
          font: `${rpx(14)}px ${FontFamily.SemiBold}`,
          color: Colors.Black,
          backgroundColor: Colors.LayoutBG,
        }}
      >
        {(isOffered ? items : [{ label: value, value }, ...items]).map((item) => (
          <option key={item.value} value={item.value}>
            {item.label}
          </option>
        ))}
      </select>
    </HStack>
  );
};
