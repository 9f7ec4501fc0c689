import { TouchableLink } from '@/components/buttons/TouchableLink';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';
import { FontFamily } from '@/components/look/FontFamily';

/** A text button for the second choice, below a page's main button. */
export const QuietButton = ({ title, onPress }: { title: string; onPress: () => void }) => {
  const { rpx } = useResponsiveContext();
  return (
    <TouchableLink
      accessibilityRole="button"
      text={title}
      hitSlop={8}
      onPress={onPress}
      style={{ alignSelf: 'center', paddingVertical: rpx(6) }}
      textStyle={{
        fontFamily: FontFamily.SemiBold,
        fontSize: rpx(14),
        lineHeight: rpx(20),
        color: Colors.Gray2,
        textAlign: 'center',
      }}
    />
  );
};
