import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { flowScreenOptions } from '@/components/navigation/flowScreenOptions';
import { MultilineHeaderTitle } from './MultilineHeaderTitle';

/** Screen options of the settings and similar flows: white pages that slide in under one floating header. */
export const useSettingsScreenOptions = () => {
  const { rpx } = useResponsiveContext();
  return flowScreenOptions({
    headerMode: 'float',
    // Some pages bring a title style of their own; the size is the same on all.
    headerTitle: ({ style, ...title }) => (
      <MultilineHeaderTitle {...title} style={[style, { fontSize: rpx(14) }]} />
    ),
    headerShadowVisible: true,
    headerStyle: { borderBottomWidth: 0 },
  });
};
