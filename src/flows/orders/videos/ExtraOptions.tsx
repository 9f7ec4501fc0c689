import { ActivityIndicator, StyleSheet } from 'react-native';
import { useOnPromise } from '@/components/actions/useOnPromise';
import { MoreIcon } from '@/components/icons/MoreIcon';
import { Center } from '@/components/layout/Center';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';
import { AppHoldItem } from '@/components/menus/AppHoldItem';
import { AppMenu } from '@/components/menus/AppMenu';
import { withConfirmation } from '@/components/modals/withConfirmation';

interface ExtraOptionsProps {
  /** Names the menu for screen readers. */
  label: string;
  onEdit?: () => void;
  /** Called once the user has confirmed the deletion. */
  onDelete: () => Promise<unknown>;
}

/** The menu beside a video that the user has sent. */
export const ExtraOptions = ({ label, onEdit, onDelete }: ExtraOptionsProps) => {
  const { rpx } = useResponsiveContext();
  const { loading, onPromise: remove } = useOnPromise(onDelete);
  const box = { width: rpx(20), height: rpx(28), alignItems: 'flex-end' } as const;
  if (loading)
    return (
      <Center style={box}>
        <ActivityIndicator aria-label="Deleting" color={Colors.Gray3} style={styles.spinner} />
      </Center>
    );
  return (
    <AppHoldItem
      presentOnPress
      hitSlop={8}
      menuSize={{ height: rpx(onEdit ? 88 : 44) }}
      component={({ close }) => (
        <AppMenu>
          {onEdit && <AppMenu.Item isFirst title="Edit" onPress={() => close(onEdit)} />}
          <AppMenu.Item
            isFirst={!onEdit}
            title="Delete"
            onPress={() => close(() => withConfirmation(remove))}
          />
        </AppMenu>
      )}
    >
      <Center style={box}>
        <MoreIcon size={rpx(15)} aria-label={label} />
      </Center>
    </AppHoldItem>
  );
};

const styles = StyleSheet.create({ spinner: { transform: [{ scale: 0.75 }] } });
