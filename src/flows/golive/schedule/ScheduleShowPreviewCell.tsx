import { BlurView } from 'expo-blur';
import { type StyleProp, StyleSheet, TouchableOpacity, View, type ViewStyle } from 'react-native';
import { FieldMessage } from '@/components/forms/FieldMessage';
import { drawIcon } from '@/components/icons/drawIcon';
import { LinePath } from '@/components/icons/LinePath';
import { KesImage } from '@/components/images/KesImage';
import { Colors } from '@/components/look/Colors';
import { useAppModalNavigation } from '@/components/navigation/useAppModalNavigation';
import { Video } from '@/components/playback/Video';
import { SectionHeading } from '@/flows/golive/SectionHeading';
import type { AssetType } from '@/services/uploads/uploadFile';

const RetakeIcon = drawIcon({
  grid: [24, 24],
  size: [24, 24],
  fill: Colors.White,
  shapes: (color) => <LinePath d="M19.5 12a7.5 7.5 0 1 1-2.4-5.5M17.8 3v4h-4" color={color} width={2} />,
});

interface ScheduleShowPreviewCellProps {
  type: AssetType;
  title: string;
  /** An empty string until the seller has taken or chosen a file. */
  localFile: string;
  onChange: (localFile: string) => void;
  errorMsg?: string;
  style?: StyleProp<ViewStyle>;
}

/** The preview video or the cover picture of an upcoming show. A press opens the camera. */
export const ScheduleShowPreviewCell = ({
  type,
  title,
  localFile,
  onChange,
  errorMsg,
  style,
}: ScheduleShowPreviewCellProps) => {
  const navigation = useAppModalNavigation();
  const take = () =>
    navigation.push('_camera', {
      title,
      type,
      onSelected: (uri) => onChange(uri),
      onPageViewed: (events, phase) =>
        phase === 'camera'
          ? events.sellerCreateUpcomingShowViewPreviewPageViewed()
          : events.sellerConfirmUpcomingShowViewPreviewPageViewed(),
    });
  return (
    <View style={style}>
      <SectionHeading title={title} style={styles.title} />
      <TouchableOpacity accessibilityRole="button" aria-label={title} onPress={take} style={styles.box}>
        {!!localFile && (
          <>
            {type === 'photo' ? (
              <KesImage uri={localFile} style={StyleSheet.absoluteFill} />
            ) : (
              <Video uri={localFile} shouldPlay={false} muted fit="cover" style={StyleSheet.absoluteFill} />
            )}
            <BlurView tint="dark" intensity={60} style={styles.retake}>
              <RetakeIcon />
            </BlurView>
          </>
        )}
      </TouchableOpacity>
      <FieldMessage message={errorMsg} />
    </View>
  );
};

const centered = { alignItems: 'center', justifyContent: 'center', overflow: 'hidden' } as const;
const styles = StyleSheet.create({
  title: { textAlign: 'center' },
  box: { ...centered, height: 200, borderRadius: 12, backgroundColor: Colors.Gray9 },
  retake: { ...centered, width: 50, height: 50, borderRadius: 25 },
});
