import { StyleSheet, View } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import type { Rpx } from '@/components/layout/ResponsiveContextProvider';
import { Typography } from '@/components/look/Typography';
import { kErrorRed } from './kErrorRed';

interface ErrorBubbleProps {
  lines: string[];
  scaled: Rpx;
}

const bullet = '•';

export const ErrorBubble = ({ lines, scaled }: ErrorBubbleProps) => {
  const lineHeight = scaled(18);
  return (
    <View
      role="alert"
      style={[
        styles.bubble,
        { borderRadius: scaled(4), paddingVertical: scaled(6), paddingHorizontal: scaled(10) },
      ]}
    >
      {lines.map((line, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: lines have no identity but their place
        <View key={index} style={styles.line}>
          {lines.length > 1 && (
            <Typography.Text color="white" size={lineHeight} lineHeight={lineHeight}>
              {bullet}
            </Typography.Text>
          )}
          <Typography.Text
            semiBold
            color="white"
            size={scaled(12)}
            lineHeight={lineHeight}
            ml={scaled(2)}
            style={styles.text}
          >
            {line}
          </Typography.Text>
        </View>
      ))}
      <Svg
        width={scaled(10)}
        height={scaled(5)}
        viewBox="0 0 10 5"
        style={[styles.arrow, { left: scaled(20) }]}
      >
        <Path d="M0 0h10L5 5Z" fill={kErrorRed} />
      </Svg>
    </View>
  );
};

const styles = StyleSheet.create({
  bubble: { backgroundColor: kErrorRed },
  line: { flexDirection: 'row', alignItems: 'flex-start' },
  text: { flexShrink: 1 },
  arrow: { position: 'absolute', top: '100%' },
});
