import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { CameraIcon } from '@/components/icons/CameraIcon';
import { KesImage } from '@/components/images/KesImage';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';
import { useAppModalNavigation } from '@/components/navigation/useAppModalNavigation';

interface FeaturedCoverImageFieldProps {
  value?: string;
  /** Called with the local URI of the chosen photo. */
  onChange: (uri: string) => void;
  disabled?: boolean;
}

export const FeaturedCoverImageField = ({ value, onChange, disabled }: FeaturedCoverImageFieldProps) => {
  const { rpx } = useResponsiveContext();
  const navigation = useAppModalNavigation();
  const size = { width: rpx(120), height: rpx(180) };
  const card = [styles.card, size, { borderRadius: rpx(10) }];
  return (
    <View style={{ flexDirection: 'row', gap: rpx(10) }}>
      {!!value && <KesImage uri={value} resizeTo={size} accessibilityLabel="Store cover" style={card} />}
      <TouchableOpacity
        role="button"
        aria-label="Change cover"
        disabled={disabled}
        onPress={() =>
          navigation.push('_camera', { title: 'Featured Cover Image', type: 'photo', onSelected: onChange })
        }
        style={card}
      >
        <CameraIcon size={rpx(32)} fill={Colors.Gray7} />
      </TouchableOpacity>
    </View>
  );
};

const styles = StyleSheet.create({
  card: { alignItems: 'center', justifyContent: 'center', backgroundColor: Colors.Gray6 },
});
