import { useNavigation } from '@react-navigation/native';
import { type PropsWithChildren, useState } from 'react';
import { type StyleProp, StyleSheet, TouchableOpacity, View, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { CloseIcon } from '@/components/icons/CloseIcon';
import { drawIcon } from '@/components/icons/drawIcon';
import { LinePath } from '@/components/icons/LinePath';
import { ReturnIcon } from '@/components/icons/ReturnIcon';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Gradient2 } from '@/components/look/Gradient2';
import { Gradient5 } from '@/components/look/Gradient5';
import { Typography } from '@/components/look/Typography';
import type { MediaPreviewParams, PreviewNavigation } from '@/components/navigation/cameraParams';
import { FlowFrame } from '@/components/navigation/FlowFrame';
import { usePageViewTracking } from '@/services/analytics/usePageViewTracking';
import { useFilmingPage } from '@/services/media/afterFilming';
import { UNDISPLAYABLE_PICTURE } from '@/services/uploads/undisplayablePicture';
import { MediaPreview } from './MediaPreview';

const ConfirmIcon = drawIcon({
  grid: [24, 24],
  size: [30, 30],
  fill: 'white',
  shapes: (color) => <LinePath d="M5 12.5l4.8 4.8L19 7.5" color={color} width={2.2} />,
});

interface ControlProps extends PropsWithChildren {
  label: string;
  style: StyleProp<ViewStyle>;
  onPress: () => void;
}

const Control = ({ label, style, onPress, children }: ControlProps) => (
  <TouchableOpacity
    accessibilityRole="button"
    aria-label={label}
    onPress={() => onPress()}
    style={[styles.control, style]}
  >
    {children}
  </TouchableOpacity>
);

const MediaPreviewPageContent = ({
  onRetake,
  retakeButtonText,
  onConfirm,
  onClose,
  onPageViewed,
  ...media
}: MediaPreviewParams) => {
  const navigation = useNavigation<PreviewNavigation>();
  const { rpx } = useResponsiveContext();
  const insets = useSafeAreaInsets();
  const [isUndisplayable, setIsUndisplayable] = useState(false);
  useFilmingPage(Boolean(onConfirm));
  usePageViewTracking((events) => {
    onPageViewed?.(events);
  });
  const low = { bottom: insets.bottom + 50, height: 60 };
  const content = (
    <View style={styles.page}>
      <MediaPreview {...media} onUndisplayable={() => setIsUndisplayable(true)} />
      {isUndisplayable && (
        <Typography.Text role="alert" align="center" color="white" style={styles.notice}>
          {UNDISPLAYABLE_PICTURE}
        </Typography.Text>
      )}
      {onRetake && (
        <Control
          label={retakeButtonText ?? 'Retake'}
          onPress={() => onRetake(navigation)}
          style={[low, styles.retake]}
        >
          {retakeButtonText ? (
            <Typography.Title level={4} color="white">
              {retakeButtonText}
            </Typography.Title>
          ) : (
            <Gradient5 style={styles.disc}>
              <ReturnIcon size={28} fill="white" />
            </Gradient5>
          )}
        </Control>
      )}
      {onConfirm && !isUndisplayable && (
        <Control
          label="Confirm"
          onPress={() => onConfirm(media.url, navigation)}
          style={[low, styles.confirm]}
        >
          <Gradient2 style={styles.disc}>
            <ConfirmIcon />
          </Gradient2>
        </Control>
      )}
      {onClose && (
        <Control
          label="Close"
          onPress={onClose}
          style={{ top: insets.top + 16, right: 16, width: rpx(44), height: rpx(44) }}
        >
          <CloseIcon size={rpx(32)} fill="#ffffff" />
        </Control>
      )}
    </View>
  );
  return <FlowFrame userInterfaceStyle="dark">{content}</FlowFrame>;
};

export default MediaPreviewPageContent;

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: 'black' },
  notice: { margin: 'auto', padding: 24 },
  control: { position: 'absolute', alignItems: 'center', justifyContent: 'center', borderRadius: 30 },
  retake: { left: 50 },
  confirm: { right: 50 },
  disc: { width: 60, height: 60, borderRadius: 30, alignItems: 'center', justifyContent: 'center' },
});
