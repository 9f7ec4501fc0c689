import { StyleSheet } from 'react-native';
import { UserInterfaceIdiomProvider } from '@/components/layout/UserInterfaceIdiomProvider';
import { useOnPageReturn } from '@/components/navigation/useOnPageReturn';
import { PanelScrollView } from '@/components/sheets/PanelScrollView';
import { errorMessage } from '@/services/errors/errorMessage';
import { isMissingCode } from '@/services/errors/isMissingCode';
import { reloadApp } from '@/services/updates/reloadApp';
import type { ErrorFallbackProps } from './ErrorBoundary';
import { ErrorReport } from './ErrorReport';

/** The error message of the code that failed to load last. */
let lastMissing: string | undefined;

/** Replaces a page that failed to render, often because its code didn't load. The rest of the app keeps working. */
export const FailedPage = ({ error, eventId, resetError }: ErrorFallbackProps) => {
  const missing = isMissingCode(error) ? error.message : undefined;
  const tryAgain = () => {
    // A new release may have removed this code from the server: only a reload helps then, but not while offline.
    if (missing && missing === lastMissing && navigator.onLine) return void reloadApp();
    lastMissing = missing;
    resetError();
  };
  useOnPageReturn(() => missing && resetError());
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
