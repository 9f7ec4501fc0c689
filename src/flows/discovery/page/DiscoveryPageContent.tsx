import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { useAppLayoutContext } from '@/components/layout/useAppLayoutContext';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { DiscoveryContextProvider } from '@/flows/discovery/contexts/DiscoveryContext';
import { useDiscoveryContext } from '@/flows/discovery/contexts/useDiscoveryContext';
import { DiscoveryHeader } from '@/flows/discovery/header/DiscoveryHeader';
import { DiscoveryTopNavBar } from '@/flows/discovery/navBar/DiscoveryTopNavBar';
import { SharePlayButton } from '@/flows/shareplay/entries/SharePlayButton';
import { isDebugEnabled, makeDebug } from '@/services/debug';
import { useBehaviorSubject } from '@/services/observables/useBehaviorSubject';

const debug = makeDebug('discovery', isDebugEnabled('discovery'));

const Content = ({ standsAlone, children }: PropsWithChildren<{ standsAlone: boolean }>) => {
  const { isMobileLayout } = useAppLayoutContext();
  const { rpx } = useResponsiveContext();
  const [index] = useBehaviorSubject(useDiscoveryContext().currentIndex$);
  debug('current discovery nav item index: %d', index);
  return (
    <View style={styles.page}>
      <View style={styles.top}>
        {(isMobileLayout || standsAlone) && (
          <DiscoveryHeader backButton={standsAlone} withSellerDashboardLink />
        )}
        <DiscoveryTopNavBar />
      </View>
      <View style={styles.content}>{children}</View>
      <SharePlayButton style={[styles.widget, { right: rpx(15), bottom: rpx(15) }]} />
    </View>
  );
};

interface DiscoveryPageContentProps {
  categoryUrlCode?: string;
  /** Set on a category's own page, which always shows a header because it isn't part of the main page. */
  activeCategoryId?: string;
}

/** The layout of the discovery pages: a header and the category bar above the content. */
export const DiscoveryPageContent = ({
  categoryUrlCode,
  activeCategoryId,
  children,
}: PropsWithChildren<DiscoveryPageContentProps>) => (
  <DiscoveryContextProvider categoryUrlCode={categoryUrlCode} activeCategoryId={activeCategoryId}>
    <Content standsAlone={!!activeCategoryId}>{children}</Content>
  </DiscoveryContextProvider>
);

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: '#000' },
  top: { zIndex: 1, backgroundColor: '#000' },
  content: { flex: 1 },
  widget: { position: 'absolute' },
});
