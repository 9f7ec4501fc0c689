import type { ReactNode } from 'react';
import { ScrollView, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { combineLatest, map, switchMap } from 'rxjs';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Typography } from '@/components/look/Typography';
import { DiscoveryPageFooter } from '@/flows/discovery/footer/DiscoveryPageFooter';
import type { DiscoveryContentProviderBase } from '@/flows/discovery/rows/DiscoveryContentProviderBase';
import { isRowAvailable$ } from '@/flows/discovery/rows/isRowAvailable$';
import { isWeb } from '@/services/environment';
import { useLocalObservable } from '@/services/observables/useLocalObservable';
import { WiredDiscoveryContentProviderRenderer } from './WiredDiscoveryContentProviderRenderer';

interface ContentRowsProps {
  providers: DiscoveryContentProviderBase[];
  width: number;
  /** Padding below the last row. Not used on the web, which has a footer there. */
  bottomSpace: number;
  style?: StyleProp<ViewStyle>;
  /** Shown between the rows and the footer. */
  children?: ReactNode;
}

/** Whether the row has content, or may have some because it has failed to load. */
const isFilled$ = (provider: DiscoveryContentProviderBase) =>
  isRowAvailable$(provider).pipe(
    switchMap((isAvailable) => (isAvailable ? provider.hasContent$ : provider.hasFailed$)),
  );

const useIsEmpty = (providers: DiscoveryContentProviderBase[]) =>
  useLocalObservable(
    () => combineLatest(providers.map(isFilled$)).pipe(map((filled) => !filled.some(Boolean))),
    [providers],
  );

/** The rows of a discovery page. */
export const ContentRows = ({ providers, width, bottomSpace, style, children }: ContentRowsProps) => {
  const { rpx } = useResponsiveContext();
  return (
    <ScrollView
      showsVerticalScrollIndicator={isWeb}
      style={style}
      contentContainerStyle={{ paddingTop: rpx(10), paddingBottom: isWeb ? 0 : bottomSpace }}
    >
      {providers.map((provider) => (
        <WiredDiscoveryContentProviderRenderer
          key={provider.key}
          provider={provider}
          containerWidth={width}
        />
      ))}
      {useIsEmpty(providers) && (
        <Typography.Text align="center" color="#d9d9d9" style={styles.nothing}>
          There's nothing here right now
        </Typography.Text>
      )}
      {children}
      <DiscoveryPageFooter />
    </ScrollView>
  );
};

const styles = StyleSheet.create({ nothing: { paddingVertical: 120 } });
