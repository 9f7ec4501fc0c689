import { StyleSheet, View } from 'react-native';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { CountDownIcon } from './CountDownIcon';
import type { Duration } from './getDuration';
import { RingCountDownText } from './RingCountDownText';

export interface InnerRingViewProps {
  duration?: Duration;
  mode?: 'text' | 'icon';
}

export const InnerRingView = ({ duration, mode = 'text' }: InnerRingViewProps) => {
  const { rpx } = useResponsiveContext();
  const Content = mode === 'text' ? RingCountDownText : CountDownIcon;
  return (
    <View style={[styles.fill, { padding: rpx(3) }]}>
      <Content duration={duration} />
    </View>
  );
};

const styles = StyleSheet.create({ fill: { flex: 1, alignItems: 'center', justifyContent: 'center' } });
