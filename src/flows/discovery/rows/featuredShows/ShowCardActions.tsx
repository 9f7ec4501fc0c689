import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { WiredAvatar } from '@/appComponents/avatars/WiredAvatar';
import { WiredAddToWatchlist } from '@/appComponents/watchlist/WiredAddToWatchlist';
import { DefaultAvatar } from '@/components/avatars/DefaultAvatar';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';
import { Typography } from '@/components/look/Typography';
import type { CurrentShow } from '@/domain/show/CurrentShow';
import { showInfo } from '@/domain/show/showInfo';

const BUTTON_SIZE = 50;
const SHADE = ['rgba(0, 0, 0, 0)', 'rgba(0, 0, 0, 0.6)'] as const;

const ActionLabel = ({ children }: { children: string }) => {
  const { rpx } = useResponsiveContext();
  return (
    <Typography.Label semiBold color={Colors.White} mt={rpx(10)}>
      {children}
    </Typography.Label>
  );
};

interface ShowCardActionsProps {
  show: CurrentShow;
  onWatchAndShop: (show: CurrentShow) => void;
}

const PlayButton = ({ show, onWatchAndShop, text }: ShowCardActionsProps & { text: string }) => {
  const { avatar, seller } = showInfo(show);
  return (
    <TouchableOpacity accessibilityRole="button" onPress={() => onWatchAndShop(show)} style={styles.button}>
      <WiredAvatar
        avatar={avatar}
        size={BUTTON_SIZE}
        type={show.type === 'liveShow' ? 'live' : 'upcomingShow'}
        glow={{ shadowBlurRadius: 30 }}
        fallback={seller && <DefaultAvatar profile={seller} textStyle={styles.initials} />}
        avatarFallbackToAppLogo
      />
      <ActionLabel>{text}</ActionLabel>
    </TouchableOpacity>
  );
};

/** The buttons along a featured card's lower edge. */
export const ShowCardActions = (props: ShowCardActionsProps) => {
  const { upcoming } = showInfo(props.show);
  return (
    <LinearGradient colors={SHADE} style={styles.area}>
      <View style={styles.part}>
        <PlayButton {...props} text={upcoming ? 'Watch Preview' : 'Watch and Shop'} />
      </View>
      {upcoming && (
        <View style={styles.part}>
          <WiredAddToWatchlist
            upcoming={upcoming}
            size={BUTTON_SIZE}
            style={styles.button}
            accessoryView={({ added }) => (
              <ActionLabel>{added ? 'In your Watchlist' : 'Add to Watchlist'}</ActionLabel>
            )}
          />
        </View>
      )}
    </LinearGradient>
  );
};

const styles = StyleSheet.create({
  area: { position: 'absolute', left: 0, right: 0, bottom: 0, height: 138, flexDirection: 'row' },
  part: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  button: { alignItems: 'center' },
  initials: { fontSize: 9 },
});
