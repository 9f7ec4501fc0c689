import type { PropsWithChildren } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import Footer from '@/appComponents/footer/Footer';
import { useLeaveScreen } from '@/components/buttons/useLeaveScreen';
import { UserInterfaceIdiomProvider } from '@/components/layout/UserInterfaceIdiomProvider';
import { useIsMobileLayout } from '@/components/layout/useIsMobileLayout';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';
import { useStatusBarStyle } from '@/components/navigation/useStatusBarStyle';
import { DeleteMyAccountConfirmStep } from './DeleteMyAccountConfirmStep';
import { LogoNavBar } from './LogoNavBar';
import { useDeleteCurrentAccount } from './useDeleteCurrentAccount';

const SmartPageContainer = ({ children }: PropsWithChildren) => {
  if (useIsMobileLayout())
    return (
      // Without `top`: in the phone apps, the page's header already covers that inset.
      <SafeAreaView edges={['bottom', 'left', 'right']} style={styles.phonePage}>
        {children}
      </SafeAreaView>
    );
  return (
    <View style={styles.widePage}>
      <LogoNavBar />
      <ScrollView contentContainerStyle={styles.scrolled}>
        <View style={styles.stage}>{children}</View>
        <Footer />
      </ScrollView>
    </View>
  );
};

const SmartModalContainer = ({ children }: PropsWithChildren) => {
  const { rpx, isMobile } = useResponsiveContext();
  if (isMobile) return children;
  return <View style={[styles.card, { width: rpx(340), height: rpx(353) }]}>{children}</View>;
};

const DeleteMyAccountPageContent = () => {
  useStatusBarStyle('dark');
  const leave = useLeaveScreen();
  const deleteAccount = useDeleteCurrentAccount();
  return (
    <SmartPageContainer>
      <SmartModalContainer>
        <UserInterfaceIdiomProvider name="delete-account" userInterfaceStyle="light">
          <DeleteMyAccountConfirmStep onCancel={leave} onDelete={deleteAccount} />
        </UserInterfaceIdiomProvider>
      </SmartModalContainer>
    </SmartPageContainer>
  );
};
export default DeleteMyAccountPageContent;

const styles = StyleSheet.create({
  phonePage: { flex: 1, backgroundColor: Colors.White },
  widePage: { ...StyleSheet.absoluteFill, backgroundColor: Colors.Black },
  scrolled: { flexGrow: 1 },
  stage: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', paddingTop: 48 },
  card: { borderRadius: 16, backgroundColor: Colors.White },
});
