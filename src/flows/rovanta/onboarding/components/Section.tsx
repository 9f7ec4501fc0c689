import { type ComponentType, Fragment, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { PlusIcon } from '@/components/icons/PlusIcon';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';
import { Typography } from '@/components/look/Typography';

interface SectionProps {
  icons: ComponentType[];
  title: string;
  body: string;
  /** The section's links. */
  children: ReactNode;
}

/** One thing that a seller has to arrange with Meta. */
export const Section = ({ icons, title, body, children }: SectionProps) => {
  const { rpx } = useResponsiveContext();
  return (
    <View style={{ gap: rpx(6) }}>
      <View style={[styles.row, { gap: rpx(6) }]}>
        {icons.map((Icon, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: the icons never change
          <Fragment key={index}>
            {index > 0 && <PlusIcon size={rpx(9)} fill={Colors.White} />}
            <Icon />
          </Fragment>
        ))}
        <Typography.Text bold role="heading" ml={rpx(2)} style={styles.title}>
          {title}
        </Typography.Text>
      </View>
      <Typography.Text size={rpx(12)} color={Colors.Gray5}>
        {body}
      </Typography.Text>
      <View style={[styles.row, styles.links, { columnGap: rpx(16), rowGap: rpx(6) }]}>{children}</View>
    </View>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  title: { flex: 1 },
  links: { flexWrap: 'wrap' },
});
