import { ScrollView, StyleSheet, View } from 'react-native';
import { SafeAreaProvider, SafeAreaView } from 'react-native-safe-area-context';
import { Button } from '@/components/buttons/Button';
import { ResponsiveContextProvider } from '@/components/layout/ResponsiveContextProvider';
import { UserInterfaceIdiomProvider } from '@/components/layout/UserInterfaceIdiomProvider';
import { ThemeProvider } from '@/components/look/ThemeProvider';
import { Typography } from '@/components/look/Typography';
import { theme } from '@/components/look/theme';
import { config } from '@/services/environment';
import { reloadApp } from '@/services/updates/reloadApp';
import type { ErrorFallbackProps } from './ErrorBoundary';

const messageOf = (error: unknown) => {
  if (!(error instanceof Error)) return String(error);
  return config.isProd ? error.message : error.stack || error.message;
};

/** One for the whole process: a tree that fails again after a fresh start needs the app to start anew. */
let isResetDone = false;

/** Takes the place of whatever failed to draw, so it brings everything that it needs. */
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
                <View style={styles.column}>
                  <Typography.Title level={1} mb={12}>
                    Oops
                  </Typography.Title>
                  <Typography.Title level={3} mb={5}>
                    Something went wrong...
                  </Typography.Title>
                  <Typography.Body mb={10}>{messageOf(error)}</Typography.Body>
                  {eventId && <Typography.Body mb={10}>CrashId: {eventId}</Typography.Body>}
                  <Button title="Try again" onPress={tryAgain} style={styles.button} />
                </View>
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
  column: { alignSelf: 'center', width: '90%', maxWidth: 500, paddingHorizontal: 25 },
  button: { marginHorizontal: -10 },
});
