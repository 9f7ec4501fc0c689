import { StyleSheet, View } from 'react-native';
import { AppIcon } from '@/components/avatars/AppIcon';
import { NftAvatar } from '@/components/avatars/NftAvatar';
import { PolygonShape } from '@/components/avatars/PolygonShape';
import { drawIcon } from '@/components/icons/drawIcon';
import { LinePath } from '@/components/icons/LinePath';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';
import { Typography } from '@/components/look/Typography';

const SIZE = 100;
const FRAME = 103;

const Sparkle = drawIcon({
  grid: [24, 24],
  size: [26, 26],
  fill: Colors.Orange,
  shapes: (color) => (
    <LinePath
      d="M12 3v5M12 16v5M3 12h5M16 12h5M6 6l2.5 2.5M15.5 15.5 18 18M18 6l-2.5 2.5M8.5 15.5 6 18"
      color={color}
      width={2.2}
    />
  ),
});

interface NFTHeaderProps {
  avatar?: string | null;
  subtitle?: string;
}

export const NFTHeader = ({ avatar, subtitle }: NFTHeaderProps) => {
  const { rpx } = useResponsiveContext();
  return (
    <View style={[styles.header, { gap: rpx(4) }]}>
      <View>
        {avatar ? (
          <PolygonShape size={FRAME} style={styles.frame}>
            <NftAvatar url={avatar} size={SIZE} resizeTo={{ width: SIZE, height: SIZE }} />
          </PolygonShape>
        ) : (
          <AppIcon size={SIZE} />
        )}
        <Sparkle style={styles.sparkle} />
      </View>
      {subtitle && (
        <Typography.Text size={12} align="center">
          {subtitle}
        </Typography.Text>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  header: { alignItems: 'center' },
  frame: { alignItems: 'center', justifyContent: 'center', backgroundColor: '#7b4bf6' },
  sparkle: { position: 'absolute', right: 4, bottom: 4 },
});
