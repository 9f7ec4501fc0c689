/*
 * Wraps a chat room in what it needs when it stands by itself: the dark style, a host for action
 * sheets, the bottom safe area and a sign-in check. The room is rendered by a function that
 * receives the signed-in user's id. Only the bottom edge is inset here, because the room's own
 * header adds the top inset. The native animation driver is turned off on the web, which has none.
 */
import { ActionSheetProvider } from '@expo/react-native-action-sheet';
import { Platform, StyleSheet } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { SignedInOnly } from '@/appComponents/login/SignedInOnly';
import { UserInterfaceIdiomProvider } from '@/components/layout/UserInterfaceIdiomProvider';
import type { ChatRouteParams } from '@/components/navigation/chatParams';
import { chatColors } from '@/flows/community/chat/chatColors';
import { WiredChatRoom } from './WiredChatRoom';

/** A chat room without the conversation list, on its own page or in the app's sheet. Dark even in a light sheet. */
const SingleChatRoom = ({ targetUserId, transient }: ChatRouteParams) => (
  <UserInterfaceIdiomProvider name="chat" userInterfaceStyle="dark">
    <ActionSheetProvider useNativeDriver={Platform.OS !== 'web'}>
      <SafeAreaView edges={['bottom']} style={styles.page}>
        <SignedInOnly>
          {(currentUserId) => (
            <WiredChatRoom
              backButton
              currentUserId={currentUserId}
              targetUserId={targetUserId}
              transient={transient}
            />
          )}
        </SignedInOnly>
      </SafeAreaView>
    </ActionSheetProvider>
  </UserInterfaceIdiomProvider>
);
export default SingleChatRoom;

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: chatColors.page } });
