import { ScrollView, StyleSheet } from 'react-native';
import { SafeAreaProvider, SafeAreaView } from 'react-native-safe-area-context';
import { ResponsiveContextProvider } from '@/components/layout/ResponsiveContextProvider';
import { UserInterfaceIdiomProvider } from '@/components/layout/UserInterfaceIdiomProvider';
import { ThemeProvider } from '@/components/look/ThemeProvider';
import { theme } from '@/components/look/theme';
import { config } from '@/services/environment';
import { reloadApp } from '@/services/updates/reloadApp';
import type { ErrorFallbackProps } from './ErrorBoundary';
import { ErrorReport } from './ErrorReport';

const messageOf = (error: unknown) => {
  if (!(error instanceof Error)) return String(error);
  return config.isProd ? error.message : error.stack || error.message;
};

/** Whether the app has been rendered again after an error. If that fails too, the next attempt reloads the app. */
let isResetDone = false;

/** Replaces a tree that failed to render, perhaps the whole app, so it brings all providers that it needs. */
export const ErrorFallback = ({ error, eventId, resetError }: ErrorFallbackProps) => {
  const tryAgain = () => {
    if (isResetDone) return void reloadApp();
    isResetDone = true;
    resetError();
  };
  return (
    <UserInterfaceIdiomProvider name="error-fallback" userInterfaceStyle="light">
      <ResponsiveContextProvider>
        <ThemeProvider theme={theme}>
          <SafeAreaProvider>
            <SafeAreaView style={styles.page}>
              <ScrollView contentContainerStyle={styles.centre}>
                <ErrorReport message={messageOf(error)} eventId={eventId} onTryAgain={tryAgain} />
              </ScrollView>
            </SafeAreaView>
          </SafeAreaProvider>
        </ThemeProvider>
      </ResponsiveContextProvider>
    </UserInterfaceIdiomProvider>
  );
};

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: 'white' },
  centre: { flexGrow: 1, justifyContent: 'center' },
});
