/*
 * Draws one radio row of a viewer list: picture, name with an optional second line, and a
 * selection mark. It keeps no state, so the parent decides through `isSelected` which row is
 * marked.
 */
import type { ReactNode } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { SelectionMark } from '@/components/forms/SelectionMark';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';
import { Typography } from '@/components/look/Typography';

interface ViewerCellProps {
  name: string;
  /**
   * An empty string counts as missing. The `!!` below matters here: a bare '' would be rendered as
   * a child of the view, and React Native allows strings only inside a text.
   */
  detail?: string;
  picture: ReactNode;
  isSelected: boolean;
  onPress: () => void;
  /**
   * If set, the picture becomes a button inside the row. The inner button takes the touch, so
   * pressing the picture does not also call `onPress`.
   */
  onPressPicture?: () => void;
}

/** A selectable row in a list of viewers. */
export const ViewerCell = ({
  name,
  detail,
  picture,
  isSelected,
  onPress,
  onPressPicture,
}: ViewerCellProps) => {
  const { rpx } = useResponsiveContext();
  return (
    <TouchableOpacity
      accessibilityRole="radio"
      aria-checked={isSelected}
      onPress={onPress}
      style={[styles.row, { height: rpx(50), gap: rpx(10) }]}
    >
      {onPressPicture ? (
        <TouchableOpacity
          accessibilityRole="button"
          aria-label={`About ${name}`}
          hitSlop={10}
          onPress={onPressPicture}
        >
          {picture}
        </TouchableOpacity>
      ) : (
        picture
      )}
      <View style={styles.name}>
        <Typography.Text semiBold color={Colors.Gray2} numberOfLines={1}>
          {name}
        </Typography.Text>
        {!!detail && (
          <Typography.Text size={11} lineHeight={15} color={Colors.Gray3} numberOfLines={1}>
            {detail}
          </Typography.Text>
        )}
      </View>
      <SelectionMark isSelected={isSelected} />
    </TouchableOpacity>
  );
};

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: Colors.Gray9,
  },
  name: { flex: 1 },
});
