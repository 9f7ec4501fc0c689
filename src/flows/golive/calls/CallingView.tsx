import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { SecondPressGuard } from '@/components/actions/SecondPressGuard';
import { Typography } from '@/components/look/Typography';
import { PanelBottomView } from '@/components/sheets/PanelBottomView';
import type { Profile } from '@/domain/profile/Profile';
import { screenNameOrNicknameWithInitial } from '@/domain/profile/screenNameOrNicknameWithInitial';
import { AnimatingAvatar } from './AnimatingAvatar';

interface CallingViewProps {
  user: Profile;
  /** The result of the call; undefined while it is ringing. */
  outcome?: string;
  /** The buttons. */
  children: ReactNode;
}

export const CallingView = ({ user, outcome, children }: CallingViewProps) => (
  <View style={styles.page}>
    <View style={styles.page}>
      <AnimatingAvatar current={user} animating={!outcome} />
      <Typography.Text medium align="center" role="status" style={styles.text}>
        {outcome ?? `Waiting for ${screenNameOrNicknameWithInitial(user)} to answer`}
      </Typography.Text>
    </View>
    <PanelBottomView style={styles.buttons}>
      {children}
      {/* "End Call" appears where the viewer list had "Next": a double press there must not end the call. */}
      <SecondPressGuard />
    </PanelBottomView>
  </View>
);

const styles = StyleSheet.create({
  page: { flex: 1 },
  text: { paddingHorizontal: 20 },
  buttons: { gap: 10 },
});
