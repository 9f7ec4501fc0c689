import { StyleSheet, TouchableOpacity } from 'react-native';
import { CloseIcon } from '@/components/icons/CloseIcon';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';

interface RemoveButtonProps {
  /** The category's title, for screen readers. */
  title?: string;
  disabled?: boolean;
  onPress: () => void;
}

/** Removes a category. Shown in the top right corner of the category's picture. */
export const RemoveButton = ({ title, ...press }: RemoveButtonProps) => {
  const { rpx } = useResponsiveContext();
  return (
    <TouchableOpacity
      role="button"
      aria-label={`Remove ${title}`}
      hitSlop={8}
      {...press}
      style={[styles.button, { padding: rpx(4), borderRadius: rpx(12) }]}
    >
      <CloseIcon size={rpx(14)} fill={Colors.White} />
    </TouchableOpacity>
  );
};

const styles = StyleSheet.create({
  button: { position: 'absolute', top: -2, right: -2, backgroundColor: Colors.Gray1 },
});
