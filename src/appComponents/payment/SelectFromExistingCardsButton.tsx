import { PlusButton } from '@/components/buttons/PlusButton';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';

export const SelectFromExistingCardsButton = ({ onPress }: { onPress?: () => void }) => {
  const { rpx } = useResponsiveContext();
  return <PlusButton title="Select from Existing Cards" onPress={onPress} style={{ borderRadius: rpx(6) }} />;
};
