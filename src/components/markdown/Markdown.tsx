import { lexer, type Token, type Tokens } from 'marked';
import { Fragment, memo, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Colors } from '@/components/look/Colors';
import { type TitleProps, Typography } from '@/components/look/Typography';
import { openWebPage } from '@/components/platform/openWebPage';
import { onErrorAlert } from '@/services/errors/onErrorAlert';

/** The texts come from other users, so their links may open only web pages. */
const openLink = (address: string) => () => void openWebPage(address).catch(onErrorAlert);

const drawInline = (token: Token): ReactNode => {
  const { Text } = Typography;
  const inside = 'tokens' in token && token.tokens ? drawAll(token.tokens, drawInline) : undefined;
  switch (token.type) {
    case 'strong':
      return <Text bold>{inside}</Text>;
    case 'em':
      return <Text italic>{inside}</Text>;
    case 'del':
      return <Text decorationLine="line-through">{inside}</Text>;
    case 'link':
      return (
        <Text role="link" color={Colors.DarkPurple} decorationLine="underline" onPress={openLink(token.href)}>
          {inside}
        </Text>
      );
    case 'br':
      return '\n';
    default:
      return inside ?? ('text' in token ? token.text : token.raw);
  }
};

const headingLevel = (depth: number) => Math.min(depth + 1, 5) as TitleProps['level'];

const drawList = ({ ordered, start, items }: Tokens.List) =>
  items.map((item, i) => (
    // biome-ignore lint/suspicious/noArrayIndexKey: the items never change places
    <View key={i} style={styles.item}>
      <Typography.Text>{ordered ? `${Number(start) + i}.` : '•'}</Typography.Text>
      <View style={styles.itemText}>{drawAll(item.tokens, drawBlock)}</View>
    </View>
  ));

const drawBlock = (token: Token): ReactNode => {
  switch (token.type) {
    case 'space':
    case 'def':
      return null;
    case 'hr':
      return <View style={styles.line} />;
    case 'list':
      return drawList(token as Tokens.List);
    case 'blockquote':
      return <View style={styles.quote}>{drawAll((token as Tokens.Blockquote).tokens, drawBlock)}</View>;
    case 'heading':
      return (
        <Typography.Title role="heading" level={headingLevel(token.depth)}>
          {drawInline(token)}
        </Typography.Title>
      );
    default:
      return <Typography.Text>{drawInline(token)}</Typography.Text>;
  }
};

const drawAll = (tokens: Token[], draw: (token: Token) => ReactNode) =>
  // biome-ignore lint/suspicious/noArrayIndexKey: the tokens never change places
  tokens.map((token, i) => <Fragment key={i}>{draw(token)}</Fragment>);

/** Renders a Markdown text. Its links open outside the page. */
export const Markdown = memo(({ text }: { text: string }) => (
  <View style={styles.text}>{drawAll(lexer(text), drawBlock)}</View>
));

const styles = StyleSheet.create({
  text: { gap: 10 },
  item: { flexDirection: 'row', gap: 8 },
  itemText: { flex: 1, gap: 6 },
  line: { height: StyleSheet.hairlineWidth, backgroundColor: Colors.Gray4 },
  quote: { gap: 10, paddingLeft: 12, borderLeftWidth: 3, borderLeftColor: Colors.Gray4 },
});
