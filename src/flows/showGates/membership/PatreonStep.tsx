import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/buttons/Button';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Header } from './Header';

interface PatreonStepProps {
  icon: ReactNode;
  subtitle: string;
  button: string;
  loading?: boolean;
  onPress: () => void;
  testID: string;
}

export const PATREON_RED = '#FF424D';

export const PatreonStep = ({ icon, subtitle, button, loading, onPress, testID }: PatreonStepProps) => {
  const { rpx } = useResponsiveContext();
  return (
    <View style={[styles.page, { padding: rpx(20) }]}>
      <Header icon={icon} subtitle={subtitle} />
      <Button
        title={button}
        backgroundColor={PATREON_RED}
        whiteText
        loading={loading}
        onPress={onPress}
        testID={testID}
      />
    </View>
  );
};

const styles = StyleSheet.create({ page: { flex: 1 } });
