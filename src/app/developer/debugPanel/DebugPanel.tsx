import { ScrollView, StyleSheet } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { UserInterfaceIdiomProvider } from '@/components/layout/UserInterfaceIdiomProvider';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import type { RootStackParamList } from '@/components/navigation/routes';
import { useStatusBarStyle } from '@/components/navigation/useStatusBarStyle';
import { PanelCells } from './PanelCells';
import { PasswordSignIn } from './PasswordSignIn';
import { TokenSignIn } from './TokenSignIn';

type DebugPanelProps = NonNullable<RootStackParamList['debugPanel']>;

/** The testers' page: device details and debug actions, or a debug sign-in if the link's `type` asks for one. */
const DebugPanel = ({ type, email, password, token }: DebugPanelProps) => {
  const { rpx } = useResponsiveContext();
  useStatusBarStyle('dark');
  const signIn =
    type === 'signIn' ? (
      <PasswordSignIn email={email} password={password} />
    ) : type === 'tokenSignIn' ? (
      <TokenSignIn token={token} />
    ) : undefined;
  const column = [styles.column, { padding: rpx(16) }, signIn && { maxWidth: rpx(440), gap: rpx(16) }];
  return (
    <UserInterfaceIdiomProvider name="debugPanel" userInterfaceStyle="light">
      <SafeAreaView edges={['left', 'right', 'bottom']} style={styles.page}>
        <ScrollView contentContainerStyle={column}>{signIn ?? <PanelCells />}</ScrollView>
      </SafeAreaView>
    </UserInterfaceIdiomProvider>
  );
};
export default DebugPanel;

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: '#fff' },
  column: { width: '100%', maxWidth: 720, alignSelf: 'center' },
});
