import type { ComponentType, PropsWithChildren, ReactNode } from 'react';
import { View } from 'react-native';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';
import { Typography } from '@/components/look/Typography';
import { kPanelBottomViewHorizontalDefaultPadding } from '@/components/sheets/kPanelBottomViewHorizontalDefaultPadding';
import { PanelBottomView } from '@/components/sheets/PanelBottomView';
import { PanelScrollView } from '@/components/sheets/PanelScrollView';

interface BottomSheetDialogContentProps {
  Icon: ComponentType<{ size?: number }>;
  title: string;
  /** Each text becomes a paragraph. */
  description: string[];
  primaryActions: ReactNode;
}

const TitleText = ({ text }: { text: string }) => {
  const { rpx } = useResponsiveContext();
  return (
    <Typography.Text bold role="heading" align="center" size={rpx(18)} lineHeight={rpx(26)} mt={rpx(8)}>
      {text}
    </Typography.Text>
  );
};

const DescriptionText = ({ text }: { text: string }) => {
  const { rpx } = useResponsiveContext();
  return (
    <Typography.Text semiBold align="center" size={rpx(14)} mt={rpx(44)} color={Colors.Gray2}>
      {text}
    </Typography.Text>
  );
};

/** Buttons side by side, as far from the edges as from each other. */
export const BottomAreaButtonContainer = ({
  spacing = kPanelBottomViewHorizontalDefaultPadding,
  children,
}: PropsWithChildren<{ spacing?: number }>) => (
  <View
    style={{
      flexDirection: 'row',
      gap: spacing,
      paddingHorizontal: Math.max(0, spacing - kPanelBottomViewHorizontalDefaultPadding),
    }}
  >
    {children}
  </View>
);

/** A page that ends a step: an icon, a short text, and buttons to go on. */
export const BottomSheetDialogContent = ({
  Icon,
  title,
  description,
  primaryActions,
}: BottomSheetDialogContentProps) => {
  const { rpx } = useResponsiveContext();
  return (
    <>
      <PanelScrollView
        style={{ flex: 1 }}
        contentContainerStyle={{ alignItems: 'center', paddingVertical: rpx(72), paddingHorizontal: rpx(28) }}
      >
        <Icon size={rpx(60)} />
        <TitleText text={title} />
        {description.map((text) => (
          <DescriptionText key={text} text={text} />
        ))}
      </PanelScrollView>
      <PanelBottomView>{primaryActions}</PanelBottomView>
    </>
  );
};
