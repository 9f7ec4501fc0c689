import { memo } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { StackLayout } from '@/components/layout/StackLayout';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';
import { Typography } from '@/components/look/Typography';
import type { EditorialValue } from '@/domain/publicConfig/PublicConfig';
import { BoxIcon, InfoCircleIcon } from '@/flows/purchase/delivery/icons';
import { EditorialText } from './EditorialText';
import type { OpenBoxCard } from './openBoxCard';

interface OpenBoxBannerViewProps extends Pick<OpenBoxCard, 'title' | 'content' | 'format' | 'isUnlocked'> {
  shippingToUsOnly?: boolean;
  shippingToUsOnlyText?: EditorialValue;
  /** Whether the card is on a dark page. */
  isDark?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** The card that explains how a listing ships. */
export const OpenBoxBannerView = memo(
  ({
    title,
    content,
    format,
    isUnlocked,
    shippingToUsOnly,
    shippingToUsOnlyText: { value = 'Shipping available only to the USA!', format: noteFormat } = {},
    isDark = false,
    style,
  }: OpenBoxBannerViewProps) => {
    const { rpx } = useResponsiveContext();
    const isAlone = !title && !content;
    const note = isAlone
      ? { fontSize: rpx(12), lineHeight: rpx(18) }
      : { fontSize: rpx(10), lineHeight: rpx(14) };
    const isPlain = format === 'text';
    const textColor = isPlain ? Colors.Gray7 : isUnlocked ? Colors.Gray1 : Colors.Black;
    return (
      <View
        style={[
          styles.card,
          { padding: rpx(12), gap: rpx(12), borderRadius: rpx(10) },
          isDark && styles.dark,
          style,
        ]}
      >
        {isUnlocked && <BoxIcon size={rpx(40)} />}
        <View style={styles.words}>
          {title && (
            <Typography.Text
              bold
              size={rpx(13)}
              color={isDark ? Colors.White : Colors.Black}
              numberOfLines={1}
              adjustsFontSizeToFit
              mb={rpx(2)}
            >
              {title}
            </Typography.Text>
          )}
          {content && (
            <View style={{ marginBottom: shippingToUsOnly ? rpx(10) : 0 }}>
              <EditorialText
                value={content}
                format={format}
                textStyle={{
                  fontSize: rpx(11),
                  lineHeight: rpx(16),
                  color: isDark ? Colors.White : textColor,
                }}
                accent={isDark ? Colors.Lime : undefined}
              />
            </View>
          )}
          {shippingToUsOnly && (
            <StackLayout direction="row" alignItems="center" spacing={rpx(5)}>
              <InfoCircleIcon size={rpx(14)} />
              <EditorialText value={value} format={noteFormat} textStyle={note} />
            </StackLayout>
          )}
        </View>
      </View>
    );
  },
);

const styles = StyleSheet.create({
  card: { flexDirection: 'row', alignItems: 'center', borderWidth: 1, borderColor: Colors.Gray6 },
  dark: { borderColor: Colors.Gray1, backgroundColor: Colors.Gray1 },
  words: { flex: 1 },
});
