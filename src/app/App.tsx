import { lazy, Suspense, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { openCloud } from '@/services/cloud';
import { appEnvironment } from '@/services/environment';

const MainPage = lazy(() => import('@/flows/main/MainPage'));
const KitPage = lazy(() => import('./developer/kit/KitPage'));

const kitSection =
  !appEnvironment.isProd && typeof location === 'object' && /^\/kit\/?(.*)/.exec(location.pathname)?.[1];

export const App = () => {
  const [isOpen, setIsOpen] = useState(false);
  const [failure, setFailure] = useState<Error>();
  useEffect(() => {
    openCloud().then((cloud) => {
      // Browser walks act through the app's own connection where no page does it yet.
      if (appEnvironment.isE2E) Object.assign(globalThis, { cloud });
      setIsOpen(true);
    }, setFailure);
  }, []);
  if (failure) throw failure;
  return (
    <View style={styles.root}>
      <Suspense>
        {isOpen && (typeof kitSection === 'string' ? <KitPage section={kitSection} /> : <MainPage />)}
      </Suspense>
    </View>
  );
};

const styles = StyleSheet.create({ root: { flex: 1, backgroundColor: '#000' } });
