import { StyleSheet } from 'react-native';
import { UserInterfaceIdiomProvider } from '@/components/layout/UserInterfaceIdiomProvider';
import { PanelScrollView } from '@/components/sheets/PanelScrollView';
import { errorMessage } from '@/services/errors/errorMessage';
import { isMissingCode } from '@/services/errors/isMissingCode';
import { reloadApp } from '@/services/updates/reloadApp';
import type { ErrorFallbackProps } from './ErrorBoundary';
import { ErrorReport } from './ErrorReport';

/** Of the code that could not be loaded. */
let lastMissing: string | undefined;

/** Takes the place of a page that failed to draw, often because its code did not load. Everything around it goes on. */
export const FailedPage = ({ error, eventId, resetError }: ErrorFallbackProps) => {
  const missing = isMissingCode(error) ? error.message : undefined;
  const tryAgain = () => {
    // A release may have replaced the code that this window asks for. Without a connection there is nothing to reload.
    if (missing && missing === lastMissing && navigator.onLine) return void reloadApp();
    lastMissing = missing;
    resetError();
  };
  return (
    <UserInterfaceIdiomProvider name="failed-page" userInterfaceStyle="light">
      <PanelScrollView style={styles.page} contentContainerStyle={styles.centre}>
        <ErrorReport message={errorMessage(error)} eventId={eventId} onTryAgain={tryAgain} />
      </PanelScrollView>
    </UserInterfaceIdiomProvider>
  );
};

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: 'white' },
  centre: { flexGrow: 1, justifyContent: 'center', paddingVertical: 20 },
});
