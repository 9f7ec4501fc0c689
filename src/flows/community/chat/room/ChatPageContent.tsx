import { ActionSheetProvider } from '@expo/react-native-action-sheet';
import { Platform, StyleSheet } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { UserInterfaceIdiomProvider } from '@/components/layout/UserInterfaceIdiomProvider';
import type { ChatRouteParams } from '@/components/navigation/chatParams';
import { chatColors } from '@/flows/community/chat/chatColors';
import { useCurrentUserId } from '@/services/session/useCurrentUserId';
import { WiredChatRoom } from './WiredChatRoom';

/** One room, as a page or in the app's sheet. It is dark in a light sheet too. */
const ChatPageContent = ({ targetUserId, transient }: ChatRouteParams) => {
  const currentUserId = useCurrentUserId();
  return (
    <UserInterfaceIdiomProvider name="chat" userInterfaceStyle="dark">
      <ActionSheetProvider useNativeDriver={Platform.OS !== 'web'}>
        <SafeAreaView edges={['bottom']} style={styles.page}>
          {currentUserId && (
            <WiredChatRoom
              backButton
              currentUserId={currentUserId}
              targetUserId={targetUserId}
              transient={transient}
            />
          )}
        </SafeAreaView>
      </ActionSheetProvider>
    </UserInterfaceIdiomProvider>
  );
};
export default ChatPageContent;

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: chatColors.page } });
