import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { CloseIcon } from '@/components/icons/CloseIcon';
import { KesImage } from '@/components/images/KesImage';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Typography } from '@/components/look/Typography';
import { useTheme } from '@/components/look/useTheme';
import { SnackbarBase, type SnackbarBaseProps } from './SnackbarBase';
import { useSnackbarStylePresets } from './useSnackbarStylePresets';

interface NotificationProps extends Omit<SnackbarBaseProps, 'children'> {
  title: string;
  image?: string;
  actions?: { title: string; onPress: () => void }[];
  closable?: boolean;
}

/** The usual content of a snackbar: a picture, a text, actions and a close button. */
export const Notification = (notification: NotificationProps) => {
  const { styles, title, image, actions, closable, onDismiss } = notification;
  const { rpx } = useResponsiveContext();
  const { primaryDarkColor } = useTheme().colors;
  const preset = useSnackbarStylePresets().default;
  const cross = styles?.closeButton;
  return (
    <SnackbarBase {...notification}>
      <View style={[looks.row, { minHeight: rpx(44) }, preset.contentContainer, styles?.contentContainer]}>
        {image && (
          <View style={[preset.imageContainer, styles?.imageContainer]}>
            <KesImage uri={image} style={[preset.image, styles?.image]} />
          </View>
        )}
        <Typography.Label color="#000" lineHeight={rpx(14)} style={[looks.title, styles?.text]}>
          {title}
        </Typography.Label>
        {actions?.map((action) => (
          <TouchableOpacity
            key={action.title}
            style={[looks.action, { marginLeft: rpx(5) }]}
            onPress={() => {
              onDismiss?.();
              action.onPress();
            }}
          >
            <Typography.Label color={primaryDarkColor}>{action.title}</Typography.Label>
          </TouchableOpacity>
        ))}
        {closable && (
          <TouchableOpacity
            style={[preset.closeButton.style, cross?.style]}
            hitSlop={8}
            onPress={onDismiss}
            aria-label="Close"
          >
            <CloseIcon
              size={cross?.size ?? preset.closeButton.size}
              fill={cross?.color ?? preset.closeButton.color}
            />
          </TouchableOpacity>
        )}
      </View>
    </SnackbarBase>
  );
};

const looks = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', backgroundColor: 'white' },
  title: { flex: 1 },
  action: { alignSelf: 'stretch', justifyContent: 'center' },
});
