import { memo } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { ListingDescription } from './ListingDescription';
import { ListingDetailPageSection } from './ListingDetailPageSection';

interface ListingDescriptionRowProps {
  description: string | undefined;
  style?: StyleProp<ViewStyle>;
}

export const ListingDescriptionRow = memo(({ description, style }: ListingDescriptionRowProps) => {
  const { rpx } = useResponsiveContext();
  const text = description?.trim();
  if (!text) return null;
  return (
    <ListingDetailPageSection
      collapsible
      title="Description"
      style={style}
      contentContainerStyle={{ paddingTop: rpx(8) }}
    >
      <ListingDescription description={text} />
    </ListingDetailPageSection>
  );
});
