import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { BackArrowIcon } from '@/components/buttons/BackArrowIcon';
import { BackButton } from '@/components/buttons/BackButton';
import { SearchIcon } from '@/components/icons/SearchIcon';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';
import { FontFamily } from '@/components/look/FontFamily';
import { Typography } from '@/components/look/Typography';
import { useCurrentUserId } from '@/services/session/useCurrentUserId';

/** Back button and page title, and a search button for signed-in users. */
export const CommunityHeader = ({ onSearch }: { onSearch: () => void }) => {
  const { rpx } = useResponsiveContext();
  const isSignedIn = Boolean(useCurrentUserId());
  return (
    <View style={[styles.row, { height: rpx(34), paddingLeft: rpx(4), paddingRight: rpx(10) }]}>
      <BackButton style={[styles.back, { gap: rpx(4) }]}>
        <BackArrowIcon size={rpx(32)} fill={Colors.Lime} />
        <Typography.Text size={rpx(24)} color={Colors.Lime} numberOfLines={1} style={styles.title}>
          Messages
        </Typography.Text>
      </BackButton>
      {isSignedIn && (
        <TouchableOpacity
          accessibilityRole="button"
          aria-label="Search"
          onPress={onSearch}
          style={[styles.search, { width: rpx(34) }]}
        >
          <SearchIcon size={rpx(28)} />
        </TouchableOpacity>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  back: { flexDirection: 'row', flexShrink: 1 },
  title: { flexShrink: 1, fontFamily: FontFamily.Sequel100Black65 },
  search: { alignSelf: 'stretch', alignItems: 'center', justifyContent: 'center' },
});
