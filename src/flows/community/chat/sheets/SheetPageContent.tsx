import { useNavigation } from '@react-navigation/native';
import type { PropsWithChildren } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { BackIcon } from '@/components/icons/lineIcons';
import { LayoutMeasurer } from '@/components/layout/LayoutMeasurer';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Typography } from '@/components/look/Typography';
import { PanelBottomView } from '@/components/sheets/PanelBottomView';
import { PanelScrollViewProvider } from '@/components/sheets/PanelScrollViewProvider';
import { chatColors } from '@/flows/community/chat/chatColors';
import { BottomActionButton, type BottomActionButtonProps } from './BottomActionButton';

const SheetPageHeader = ({ title }: { title?: string }) => {
  const { rpx } = useResponsiveContext();
  const navigation = useNavigation();
  const side = rpx(50);
  return (
    <View style={[styles.center, { height: side, paddingHorizontal: side }]}>
      {title && (
        <Typography.Text role="heading" bold numberOfLines={1}>
          {title}
        </Typography.Text>
      )}
      <TouchableOpacity
        accessibilityRole="button"
        aria-label="Back"
        onPress={() => navigation.goBack()}
        style={[styles.center, styles.back, { width: side, height: side }]}
      >
        <BackIcon size={rpx(24)} />
      </TouchableOpacity>
    </View>
  );
};

interface SheetPageContentProps extends PropsWithChildren {
  title?: string;
  /** The buttons below the content, from top to bottom. Their default `theme` is lime. */
  actions?: (BottomActionButtonProps & { hidden?: boolean })[];
  /** Draws a line above the buttons, if there are any. */
  bottomSeparator?: boolean;
}

/** The layout of the chat's sheets: a back button, a title, the content and its buttons. */
export const SheetPageContent = ({
  title,
  actions = [],
  bottomSeparator,
  children,
}: SheetPageContentProps) => {
  const { rpx } = useResponsiveContext();
  const shown = actions.filter(({ hidden }) => !hidden);
  return (
    <LayoutMeasurer style={styles.background}>
      <PanelScrollViewProvider>
        <SheetPageHeader title={title} />
        <View style={styles.content}>{children}</View>
        {shown.length > 0 && (
          <PanelBottomView style={[styles.background, { gap: rpx(8) }]}>
            {bottomSeparator && <View style={[styles.separator, { marginBottom: rpx(7) }]} />}
            {shown.map((action, place) => (
              // biome-ignore lint/suspicious/noArrayIndexKey: a button keeps its place while its title changes
              <BottomActionButton key={place} theme="lime" {...action} />
            ))}
          </PanelBottomView>
        )}
      </PanelScrollViewProvider>
    </LayoutMeasurer>
  );
};

const styles = StyleSheet.create({
  background: { backgroundColor: chatColors.sheet },
  center: { alignItems: 'center', justifyContent: 'center' },
  back: { position: 'absolute', left: 0 },
  content: { flex: 1, overflow: 'hidden' },
  separator: { height: StyleSheet.hairlineWidth, backgroundColor: '#aaa' },
});
