import { StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { Rpx } from '@/components/layout/ResponsiveContextProvider';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Confetti } from '@/components/look/Confetti';
import { FontFamily } from '@/components/look/FontFamily';
import { UserAvatarPreview } from '@/flows/onboarding/avatar/UserAvatarPreview';
import { WiredStartLiveShoppingButton } from './WiredStartLiveShoppingButton';

interface CompletedPageContentProps {
  displayName: string;
  username: string;
  userNameInitials: string;
  avatar?: string;
  onDone: () => void;
  scaled?: Rpx;
}

export const CompletedPageContent = ({
  displayName,
  username,
  userNameInitials,
  avatar,
  onDone,
  scaled: pageScale,
}: CompletedPageContentProps) => {
  const { rpx } = useResponsiveContext();
  const { bottom } = useSafeAreaInsets();
  const scaled = pageScale ?? rpx;
  const text = (size: number, lineHeight: number) => [
    styles.text,
    { fontSize: scaled(size), lineHeight: scaled(lineHeight), letterSpacing: scaled(size) * -0.03 },
  ];
  const below = { marginTop: scaled(25) };
  return (
    <View style={styles.page}>
      <Confetti />
      <View style={styles.column}>
        <Text role="heading" style={text(26, 31)}>
          {`Hello ${displayName}`}
        </Text>
        <UserAvatarPreview
          avatar={avatar}
          size={scaled(180)}
          userNameInitials={userNameInitials}
          style={below}
        />
        <Text style={[text(20, 26), below]}>{`@${username}`}</Text>
        <Text style={[text(25, 30), below]}>You are good to go!</Text>
      </View>
      <WiredStartLiveShoppingButton
        onPress={onDone}
        scaled={scaled}
        style={{
          marginHorizontal: scaled(20),
          marginBottom: scaled(25) + Math.max(bottom + scaled(25), scaled(50)),
        }}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  page: { flex: 1 },
  column: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  text: { color: 'white', textAlign: 'center', fontFamily: FontFamily.Sequel100Black45 },
});
