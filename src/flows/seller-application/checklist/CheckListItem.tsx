import { ActivityIndicator, StyleSheet, TouchableOpacity, View } from 'react-native';
import { SelectSvg } from '@/components/forms/SelectSvg';
import { ChevronRightIcon } from '@/components/icons/ChevronRightIcon';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';
import { Typography } from '@/components/look/Typography';
import type { SellerOnboardingStep } from '@/domain/sellerOnboarding/SellerOnboardingStep';
import { useTrackOnboardingStepState } from './useTrackOnboardingStepState';

const DONE = '#7B4BF6';

export const CheckListItem = ({ step, onPress }: { step: SellerOnboardingStep; onPress: () => void }) => {
  const { rpx } = useResponsiveContext();
  const { name, subTitle, description, valid, loading } = step;
  useTrackOnboardingStepState(step);
  return (
    <TouchableOpacity
      role="button"
      onPress={onPress}
      style={[styles.row, valid && styles.done, { padding: rpx(14), borderRadius: rpx(12), gap: rpx(10) }]}
    >
      <View style={styles.texts}>
        <View style={[styles.heading, { gap: rpx(8) }]}>
          <Typography.Text semiBold size={rpx(18)} numberOfLines={1}>
            {name}
          </Typography.Text>
          {!!subTitle && (
            <Typography.Label color={Colors.Gray7} numberOfLines={1}>
              {subTitle}
            </Typography.Label>
          )}
        </View>
        {!!description && (
          <Typography.Text size={rpx(12)} color={Colors.Gray2} mt={rpx(2)}>
            {description}
          </Typography.Text>
        )}
      </View>
      {loading ? (
        <ActivityIndicator color={DONE} />
      ) : (
        <View role="img" aria-label={valid ? 'Finished' : 'To do'}>
          <SelectSvg backgroundColor={valid ? DONE : 'rgba(77, 77, 77, 0.15)'} />
        </View>
      )}
      <ChevronRightIcon fill={Colors.Gray3} />
    </TouchableOpacity>
  );
};

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    borderWidth: 1,
    borderColor: '#bfbfbf',
    backgroundColor: Colors.White,
  },
  done: { borderColor: DONE, backgroundColor: 'rgba(124, 75, 246, 0.1)' },
  texts: { flex: 1 },
  heading: { flexDirection: 'row', alignItems: 'baseline' },
});
