import type { ReactNode } from 'react';
import { StyleSheet, TouchableOpacity } from 'react-native';
import { Center } from '@/components/layout/Center';
import { useParentLayout } from '@/components/layout/useParentLayout';
import { Colors } from '@/components/look/Colors';
import { Shadow2Style } from '@/components/look/Shadow2Style';
import { Typography } from '@/components/look/Typography';

interface ActionItemProps {
  title: string;
  icon: ReactNode;
  destructive?: boolean;
  onPress: () => void;
}

const GAP = 16;

/** A tile with an icon and a title. Three of them fill the width of the nearest `LayoutMeasurer`. */
export const ActionItem = ({ title, icon, destructive, onPress }: ActionItemProps) => {
  const width = (useParentLayout()?.width ?? 0) / 3;
  const side = Math.max(0, width - GAP);
  return (
    <TouchableOpacity
      accessibilityRole="button"
      aria-label={title}
      onPress={onPress}
      style={[styles.tile, { height: width + GAP }]}
    >
      <Center style={[styles.icon, { width: side, height: side }]}>{icon}</Center>
      <Typography.Text
        semiBold
        size={10}
        lineHeight={14}
        align="center"
        numberOfLines={1}
        color={destructive ? Colors.Red : Colors.Black}
        style={styles.title}
      >
        {title}
      </Typography.Text>
    </TouchableOpacity>
  );
};

const styles = StyleSheet.create({
  // In percent, not the measured width: browsers may round that up, and the third tile of a row would wrap.
  tile: { width: '33.3%', alignItems: 'center', paddingTop: 5, gap: 7 },
  title: { width: '100%' },
  icon: { borderRadius: 16, backgroundColor: 'white', ...Shadow2Style },
});
