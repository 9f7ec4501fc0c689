import { ScrollView, StyleSheet, View } from 'react-native';
import { WiredAvatar } from '@/appComponents/avatars/WiredAvatar';
import { AppIcon } from '@/components/avatars/AppIcon';
import { Avatar } from '@/components/avatars/Avatar';
import { DefaultAvatar } from '@/components/avatars/DefaultAvatar';
import { kPredefinedNewAppLogoThemes } from '@/components/avatars/kPredefinedNewAppLogoThemes';
import { NewAppLogo } from '@/components/avatars/NewAppLogo';
import { UserOrNFTAvatar } from '@/components/avatars/UserOrNFTAvatar';
import { Colors } from '@/components/look/Colors';
import type { Profile } from '@/domain/profile/Profile';
import { KitGroup } from './KitGroup';
import { useSamples } from './useSamples';

const themes = Object.keys(kPredefinedNewAppLogoThemes) as (keyof typeof kPredefinedNewAppLogoThemes)[];

const Avatars = () => {
  const people = useSamples<Profile>('profiles').filter(({ avatar }) => avatar);
  const [first, second, third, fourth] = people;
  if (!first) return null;
  return (
    <ScrollView contentContainerStyle={styles.page}>
      <KitGroup title="On air, next, and quiet">
        <WiredAvatar avatar={first.avatar} size="large" type="live" glow />
        <WiredAvatar avatar={second?.avatar} size="normal" type="live" glow={{ shadowBlurRadius: 30 }} />
        <WiredAvatar avatar={third?.avatar} size="normal" type="live" glow={false} />
        <WiredAvatar avatar={fourth?.avatar} size="normal" type="upcomingShow" />
        <WiredAvatar size="normal" type="noShows" avatarFallbackToAppLogo />
      </KitGroup>
      <KitGroup title="Buyers">
        {people.slice(4, 9).map((profile) => (
          <UserOrNFTAvatar key={profile.id} profile={profile} size={34} />
        ))}
        <UserOrNFTAvatar profile={{ firstName: 'Ann', lastName: 'Lee' }} size={34} />
        <UserOrNFTAvatar nftUrl={first.avatar} size={34} />
        <UserOrNFTAvatar nftUrl={second?.avatar} size={80} />
      </KitGroup>
      <KitGroup title="With a border, square, with initials, without anything">
        <Avatar avatar={third?.avatar} size={60} style={styles.border} />
        <Avatar avatar={fourth?.avatar} size={60} shape="square" />
        <Avatar size={60} fallback={<DefaultAvatar displayName="AL" textStyle={styles.large} />} />
        <Avatar size={60} fallback={<DefaultAvatar />} />
        <Avatar size={60} />
      </KitGroup>
      <KitGroup title="The app">
        <AppIcon />
        <AppIcon size={80} fill="#222" innerFill={Colors.Lime} />
        <AppIcon size={34} fill={Colors.Purple} innerFill="white" />
      </KitGroup>
      <KitGroup title="The word mark">
        {themes.map((theme) => (
          <View key={theme} style={[styles.logo, theme.startsWith('light') && styles.light]}>
            <NewAppLogo theme={theme} />
          </View>
        ))}
      </KitGroup>
    </ScrollView>
  );
};
export default Avatars;

const styles = StyleSheet.create({
  page: { padding: 24, gap: 36 },
  border: { borderWidth: 2, borderColor: Colors.Lime },
  large: { fontSize: 18, lineHeight: 24 },
  logo: { padding: 14, borderRadius: 12, backgroundColor: '#161616' },
  light: { backgroundColor: '#fff' },
});
