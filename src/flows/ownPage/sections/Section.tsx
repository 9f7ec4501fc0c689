/*
 * Lays out a titled block of the user's own page, with a spinner, a text for the empty state or
 * the children below the title.
 */
import { isValidElement, type ReactElement, type ReactNode, Suspense } from 'react';
import { ActivityIndicator, type StyleProp, View, type ViewStyle } from 'react-native';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';
import { Typography } from '@/components/look/Typography';

/**
 * A string given as `title` or `emptyText` gets the section's typography; an element is rendered
 * as it is.
 */
interface SectionProps {
  title?: string | ReactElement;
  loading?: boolean;
  empty?: boolean;
  emptyText?: string | ReactElement;
  /** Minimum height of the content: reserves its space while it loads. */
  minHeight?: number;
  /** Shown while the section suspends. */
  fallback?: ReactNode;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** A section of the user's own page. */
export const Section = ({
  title,
  loading,
  empty,
  emptyText = "There's nothing here right now",
  minHeight,
  fallback = null,
  style,
  children,
}: SectionProps) => {
  const { rpx } = useResponsiveContext();
  // Loading comes first, so a list that is still empty while it loads shows the spinner and not
  // the empty text.
  const body = () => {
    if (loading)
      return (
        <ActivityIndicator
          aria-label="Loading"
          size="small"
          color={Colors.Lime}
          style={{ alignSelf: 'flex-start', marginBottom: 15 }}
        />
      );
    if (!empty) return children;
    return (
      <View style={{ marginBottom: 15 }}>
        {isValidElement(emptyText) ? emptyText : <Typography.Text opacity={0.5}>{emptyText}</Typography.Text>}
      </View>
    );
  };
  // The boundary catches only what suspends inside the section. A component that suspends before
  // it returns its `Section`, as `MyBadges` does, needs a boundary further up, and `fallback`
  // doesn't apply to it.
  return (
    <Suspense fallback={fallback}>
      <View style={style}>
        {isValidElement(title)
          ? title
          : title && (
              <Typography.Title level={3} role="heading" mb={rpx(8)}>
                {title}
              </Typography.Title>
            )}
        <View style={{ minHeight }}>{body()}</View>
      </View>
    </Suspense>
  );
};
