import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { SectionTitle } from './SectionTitle';

interface AboutSectionProps {
  title: string;
  /** Shown at the end of the title's line. */
  action?: ReactNode;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

export const AboutSection = ({ title, action, style, children }: AboutSectionProps) => {
  const { rpx } = useResponsiveContext();
  return (
    <View style={[{ gap: rpx(10) }, style]}>
      <View style={styles.heading}>
        <SectionTitle>{title}</SectionTitle>
        {action}
      </View>
      {children}
    </View>
  );
};

const styles = StyleSheet.create({
  heading: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
});
