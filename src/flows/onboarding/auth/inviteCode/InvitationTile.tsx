import { StyleSheet, View } from 'react-native';
import { Path, Rect } from 'react-native-svg';
import { drawIcon } from '@/components/icons/drawIcon';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Shadow1Style } from '@/components/look/Shadow1Style';
import { useTheme } from '@/components/look/useTheme';

const TicketIcon = drawIcon({
  grid: [24, 24],
  size: [28, 28],
  shapes: (color) => (
    <>
      <Path
        d="M3 7.5A1.5 1.5 0 0 1 4.5 6h15A1.5 1.5 0 0 1 21 7.5v2.2a2.3 2.3 0 0 0 0 4.6v2.2a1.5 1.5 0 0 1-1.5 1.5h-15A1.5 1.5 0 0 1 3 16.5v-2.2a2.3 2.3 0 0 0 0-4.6Z"
        fill={color}
      />
      <Rect x={14.2} y={8.2} width={1.4} height={2} rx={0.7} fill="#794CF5" />
      <Rect x={14.2} y={11} width={1.4} height={2} rx={0.7} fill="#794CF5" />
      <Rect x={14.2} y={13.8} width={1.4} height={2} rx={0.7} fill="#794CF5" />
    </>
  ),
});

export const InvitationTile = () => {
  const { rpx } = useResponsiveContext();
  const { primaryDarkColor } = useTheme().colors;
  const side = rpx(50);
  const tile = { width: side, height: side, borderRadius: rpx(5), backgroundColor: primaryDarkColor };
  return (
    <View style={[styles.tile, tile]}>
      <TicketIcon size={rpx(30)} fill="white" />
    </View>
  );
};

const styles = StyleSheet.create({
  tile: { alignSelf: 'center', alignItems: 'center', justifyContent: 'center', ...Shadow1Style },
});
