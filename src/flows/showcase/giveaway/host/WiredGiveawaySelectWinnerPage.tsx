import { StyleSheet, TouchableOpacity } from 'react-native';
import { Circle, Rect } from 'react-native-svg';
import { SecondPressGuard } from '@/components/actions/SecondPressGuard';
import { drawIcon } from '@/components/icons/drawIcon';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';
import { Typography } from '@/components/look/Typography';
import { useWiredGiveawayEntries } from '@/flows/showcase/giveaway/data/entrantHooks';
import { useWiredGiveawayByIdFromCurrentShow } from '@/flows/showcase/giveaway/data/useWiredGiveawayByIdFromCurrentShow';
import { GiveawayEntriesListPageContent } from '@/flows/showcase/giveaway/entries/GiveawayEntriesListPageContent';
import type { GiveawayParams } from '@/flows/showcase/giveaway/GiveawayParams';
import { useSelectWinner } from './useSelectWinner';

const DieIcon = drawIcon({
  grid: [24, 24],
  size: [24, 24],
  fill: Colors.Purple,
  shapes: (color) => (
    <>
      <Rect x={3} y={3} width={18} height={18} rx={4.5} stroke={color} strokeWidth={1.8} />
      {[8, 12, 16].map((at) => (
        <Circle key={at} cx={at} cy={24 - at} r={1.5} fill={color} />
      ))}
    </>
  ),
});

const SelectRandomRow = ({ onPress }: { onPress: () => void }) => {
  const { rpx } = useResponsiveContext();
  return (
    <TouchableOpacity
      accessibilityRole="button"
      onPress={onPress}
      style={[styles.row, { padding: rpx(14), gap: rpx(8) }]}
    >
      <DieIcon size={rpx(24)} />
      <Typography.Text semiBold>Select Random</Typography.Text>
    </TouchableOpacity>
  );
};

const WiredGiveawaySelectWinnerPage = ({ giveawayId }: GiveawayParams) => {
  const giveaway = useWiredGiveawayByIdFromCurrentShow(giveawayId);
  const entriesQuery = useWiredGiveawayEntries(giveawayId);
  const { onPressEntry, onPressSelectRandom } = useSelectWinner(giveawayId);
  if (!giveaway || !entriesQuery) return null;
  return (
    <>
      <GiveawayEntriesListPageContent
        listing={giveaway.listing}
        counterText={`${giveaway.totalEntrants} Entries`}
        entriesQuery={entriesQuery}
        onPressEntry={onPressEntry}
        aboveList={onPressSelectRandom && <SelectRandomRow onPress={onPressSelectRandom} />}
      />
      <SecondPressGuard />
    </>
  );
};
export default WiredGiveawaySelectWinnerPage;

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.White,
  },
});
