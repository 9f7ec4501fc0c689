import { ScrollView, StyleSheet } from 'react-native';
import { presentNewVersion } from '@/app/updates/presentNewVersion';
import { VersionText } from '@/app/updates/VersionText';
import { AppStoreButton } from '@/appComponents/storeButtons/AppStoreButton';
import { PlayStoreButton } from '@/appComponents/storeButtons/PlayStoreButton';
import { Button } from '@/components/buttons/Button';
import { useRootNavigation } from '@/components/navigation/useRootNavigation';
import { kFAQsUrl } from '@/domain/constants';
import { KitGroup } from './KitGroup';

const WebPages = () => {
  const navigation = useRootNavigation();
  return (
    <ScrollView contentContainerStyle={styles.page}>
      <KitGroup title="Stores">
        <AppStoreButton />
        <PlayStoreButton />
        <Button title="Get the app" onPress={() => navigation.push('_guideToDownloadApp')} />
      </KitGroup>
      <KitGroup title="In the app">
        <Button
          title="A web page"
          onPress={() => navigation.push('_embeddedWebviewPage', { uri: kFAQsUrl, title: 'FAQs' })}
        />
        <Button title="After an update" onPress={() => presentNewVersion()} />
      </KitGroup>
      <VersionText />
    </ScrollView>
  );
};
export default WebPages;

const styles = StyleSheet.create({ page: { flexGrow: 1, padding: 20, paddingTop: 80, gap: 28 } });
