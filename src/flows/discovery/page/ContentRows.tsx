import { ScrollView, type StyleProp, type ViewStyle } from 'react-native';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { DiscoveryPageFooter } from '@/flows/discovery/footer/DiscoveryPageFooter';
import type { DiscoveryContentProviderBase } from '@/flows/discovery/rows/DiscoveryContentProviderBase';
import { isWeb } from '@/services/environment';
import { WiredDiscoveryContentProviderRenderer } from './WiredDiscoveryContentProviderRenderer';

interface ContentRowsProps {
  providers: DiscoveryContentProviderBase[];
  width: number;
  /** Left free below the last row; browsers have a footer there. */
  bottomSpace: number;
  style?: StyleProp<ViewStyle>;
}

/** The rows of a discovery page. */
export const ContentRows = ({ providers, width, bottomSpace, style }: ContentRowsProps) => {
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
      <DiscoveryPageFooter />
    </ScrollView>
  );
};
