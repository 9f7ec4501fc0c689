import { useState } from 'react';
import { FlatList, type StyleProp, StyleSheet, TouchableOpacity, View, type ViewStyle } from 'react-native';
import { UserOrNFTAvatar } from '@/components/avatars/UserOrNFTAvatar';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';
import { Typography } from '@/components/look/Typography';
import { FadeSides } from '@/components/platform/FadeSides';
import { Entrance } from '@/flows/showcase/comments/Entrance';
import type { Upvoter } from './useUpvotedUsers';

/** In ms. The avatars appear one after the other, but none later than `LONGEST_WAIT`. */
const STEP = 15;
const LONGEST_WAIT = 1500;

interface UpvotedUsersViewProps {
  total: number;
  users: Upvoter[];
  style?: StyleProp<ViewStyle>;
  onUserPress: (user: Upvoter) => void;
}

export const UpvotedUsersView = ({ total, users, style, onUserPress }: UpvotedUsersViewProps) => {
  const { rpx } = useResponsiveContext();
  const [isScrolled, setIsScrolled] = useState(false);
  const size = rpx(28);
  return (
    <View style={[styles.row, { height: size, gap: rpx(15) }, style]}>
      <Typography.Text semiBold size={rpx(16)} lineHeight={rpx(20)} color={Colors.Lime}>
        {`x${total}`}
      </Typography.Text>
      <FadeSides left={isScrolled ? 0.2 : 0} right={0.2} style={styles.list}>
        <FlatList
          horizontal
          showsHorizontalScrollIndicator={false}
          data={users}
          keyExtractor={({ id }, place) => id || `user_${place}`}
          scrollEventThrottle={16}
          onScroll={({ nativeEvent }) => setIsScrolled(nativeEvent.contentOffset.x > 0)}
          renderItem={({ item, index }) => (
            <Entrance
              from={{ x: rpx(100), scale: 0 }}
              duration={200}
              delay={Math.min(index * STEP, LONGEST_WAIT)}
            >
              <TouchableOpacity
                accessibilityRole="button"
                aria-label={item.username || item.firstName}
                onPress={() => onUserPress(item)}
                style={[styles.user, { width: size, height: size, borderRadius: size / 2 }]}
              >
                <UserOrNFTAvatar profile={item} size={rpx(24)} />
              </TouchableOpacity>
            </Entrance>
          )}
        />
      </FadeSides>
    </View>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  list: { flex: 1 },
  user: { alignItems: 'center', justifyContent: 'center', backgroundColor: 'rgba(0,0,0,0.5)' },
});
