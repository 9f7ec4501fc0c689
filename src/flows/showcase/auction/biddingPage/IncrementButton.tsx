import { StyleSheet, View } from 'react-native';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';
import { Gradient2 } from '@/components/look/Gradient2';
import { Typography } from '@/components/look/Typography';
import { AppHoldItem } from '@/components/menus/AppHoldItem';
import { AppMenu } from '@/components/menus/AppMenu';
import { stickToTopLeftPosStrategy } from '@/components/menus/stickToTopLeftPosStrategy';
import { priceFormatter } from '@/domain/listing/priceFormatter';

interface IncrementButtonProps {
  increment: number;
  /** The default increment comes first. */
  allIncrements: number[];
  disabled: boolean;
  onPress: () => void;
  onSelectIncrement: (increment: number) => void;
}

const OFFERED = 5;
const HEIGHT = 50;
const textOf = (increment: number) => `+ ${priceFormatter.format(increment)}`;

/** Raises the bid by one increment. A long press offers other increments. */
export const IncrementButton = ({
  increment,
  allIncrements,
  disabled,
  onPress,
  onSelectIncrement,
}: IncrementButtonProps) => {
  const { rpx } = useResponsiveContext();
  const offered = allIncrements.slice(0, OFFERED).reverse();
  return (
    <AppHoldItem
      disabled={disabled}
      onPress={onPress}
      posStrategy={stickToTopLeftPosStrategy}
      component={({ close }) => (
        <AppMenu>
          {offered.map((step, place) => (
            <AppMenu.Item
              key={step}
              isFirst={!place}
              title={textOf(step)}
              onPress={() => {
                onSelectIncrement(step);
                close();
              }}
            />
          ))}
        </AppMenu>
      )}
    >
      <View
        role="button"
        aria-label={`Raise by ${priceFormatter.format(increment)}`}
        aria-disabled={disabled}
      >
        <Gradient2 style={[styles.ring, { width: rpx(100) }]}>
          <View style={styles.face}>
            <Typography.Text bold size={rpx(14)} color={Colors.Red} opacity={disabled ? 0.5 : 1}>
              {textOf(increment)}
            </Typography.Text>
          </View>
        </Gradient2>
      </View>
    </AppHoldItem>
  );
};

const styles = StyleSheet.create({
  ring: { height: HEIGHT, borderRadius: HEIGHT / 2, padding: 2 },
  face: {
    flex: 1,
    borderRadius: HEIGHT / 2,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.White,
  },
});
