import { StyleSheet, View } from 'react-native';
import { UserInterfaceIdiomProvider } from '@/components/layout/UserInterfaceIdiomProvider';
import { AdaptiveSheet } from '@/components/sheets/AdaptiveSheet';
import type { CurrentShow } from '@/domain/show/CurrentShow';
import { useCurrentSharePlaySession } from '@/services/shareplay/currentSharePlaySession$';
import { SharePlayHeader } from './SharePlayHeader';
import { SharePlaySessionContent } from './SharePlaySessionContent';
import { StartSession } from './StartSession';

const SharePlayPageContent = ({ from }: { from?: CurrentShow }) => {
  const session = useCurrentSharePlaySession();
  return (
    <UserInterfaceIdiomProvider name="shareplay" userInterfaceStyle="light">
      <AdaptiveSheet dismissible>
        <View style={styles.page}>
          {/* If the page was opened by its URL, `from` is a string, not a show. */}
          <SharePlayHeader from={typeof from === 'object' ? from : undefined} />
          {session ? <SharePlaySessionContent key={session.id} sessionId={session.id} /> : <StartSession />}
        </View>
      </AdaptiveSheet>
    </UserInterfaceIdiomProvider>
  );
};
export default SharePlayPageContent;

const styles = StyleSheet.create({ page: { flex: 1 } });
