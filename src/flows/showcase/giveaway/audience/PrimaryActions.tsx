import { useOnPromise } from '@/components/actions/useOnPromise';
import { AngularGradientButton } from '@/components/buttons/AngularGradientButton';
import { LoadableButton } from '@/components/buttons/LoadableButton';
import { useButtonStylePresets } from '@/components/buttons/useButtonStylePresets';
import { VariantButton } from '@/components/buttons/VariantButton';
import { Center } from '@/components/layout/Center';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Typography } from '@/components/look/Typography';
import type { AudienceGiveawayDetailPageContentStatus } from '@/domain/giveaway/giveawayStates';

interface PrimaryActionsProps {
  status: AudienceGiveawayDetailPageContentStatus;
  onPressEnter: () => Promise<unknown>;
  onPressShare: () => void;
}

/** The button for the viewer's next step towards an entry, or a note that they have entered. */
export const PrimaryActions = ({ status, onPressEnter, onPressShare }: PrimaryActionsProps) => {
  const { rpx } = useResponsiveContext();
  const { minHeight } = useButtonStylePresets().normalStyle;
  const enter = useOnPromise(onPressEnter);
  switch (status.type) {
    case 'ConditionNotMatched':
      return (
        <VariantButton Variant={AngularGradientButton} onPress={onPressShare}>
          Share to Enter
        </VariantButton>
      );
    case 'NotEntered':
      return (
        <LoadableButton Variant={AngularGradientButton} loading={enter.loading} onPress={enter.onPromise}>
          Enter Giveaway
        </LoadableButton>
      );
    case 'Entered':
      return (
        <Center style={{ minHeight }}>
          <Typography.Text semiBold role="status" size={rpx(12)}>
            You have entered this Giveaway.
          </Typography.Text>
        </Center>
      );
  }
};
