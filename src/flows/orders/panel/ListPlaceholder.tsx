import { StyleSheet, View } from 'react-native';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Fade } from '@/components/placeholders/Fade';
import { Placeholder } from '@/components/placeholders/Placeholder';
import { PlaceholderLine } from '@/components/placeholders/PlaceholderLine';
import { PlaceholderMedia } from '@/components/placeholders/PlaceholderMedia';

/** The skeleton of a loading order list: two days of five orders each. */
export const ListPlaceholder = () => {
  const { rpx } = useResponsiveContext();
  return (
    <Fade duration={1500} style={[styles.list, { paddingHorizontal: rpx(20) }]}>
      {[1, 2].map((day) => (
        <View key={day} style={{ gap: rpx(22), marginTop: rpx(18) }}>
          <PlaceholderLine width={20} noMargin style={styles.title} />
          {[1, 2, 3, 4, 5].map((order) => (
            <Placeholder
              key={order}
              left={<PlaceholderMedia isRound />}
              right={<PlaceholderLine width={14} noMargin />}
            >
              <PlaceholderLine width={30} />
              <PlaceholderLine width={75} />
              <PlaceholderLine width={45} noMargin />
            </Placeholder>
          ))}
        </View>
      ))}
    </Fade>
  );
};

const styles = StyleSheet.create({ list: { flex: 1, overflow: 'hidden' }, title: { alignSelf: 'center' } });
