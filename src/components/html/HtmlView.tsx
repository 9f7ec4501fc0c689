import { createContext, Fragment, type ReactNode, use, useMemo, useState } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View } from 'react-native';
import { KesImage } from '@/components/images/KesImage';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';
import { FontFamily } from '@/components/look/FontFamily';
import { Neutrals } from '@/components/look/Neutrals';
import { Typography } from '@/components/look/Typography';
import { openWebPage } from '@/components/platform/openWebPage';
import { onErrorAlert } from '@/services/errors/onErrorAlert';
import { type HtmlElement, type HtmlNode, parseHtml } from './parseHtml';

const face = (fontFamily: string): TextStyle => ({ fontFamily });
type TagStyles = Record<string, TextStyle | undefined>;
const ownTagStyles: TagStyles = {
  b: face(FontFamily.SemiBold),
  strong: face(FontFamily.SemiBold),
  i: { fontStyle: 'italic' },
  em: { fontStyle: 'italic' },
  u: { textDecorationLine: 'underline' },
  s: { textDecorationLine: 'line-through' },
  del: { textDecorationLine: 'line-through' },
  a: { textDecorationLine: 'underline', color: Colors.DarkPurple },
  th: face(FontFamily.SemiBold),
  dt: face(FontFamily.SemiBold),
  h1: { ...face(FontFamily.Bold), fontSize: 18, lineHeight: 26 },
  h2: { ...face(FontFamily.Bold), fontSize: 16, lineHeight: 24 },
  h3: { ...face(FontFamily.Medium), fontSize: 15, lineHeight: 22 },
  h4: face(FontFamily.Medium),
  h5: face(FontFamily.Medium),
};
const TagStylesContext = createContext(ownTagStyles);
const blocks = new Set(
  'p div h1 h2 h3 h4 h5 h6 ul ol li dl dt dd blockquote pre table thead tbody tfoot tr td th caption img hr section article header footer main aside figure figcaption address center'.split(
    ' ',
  ),
);
const isBlock = (node: HtmlNode): node is HtmlElement =>
  typeof node !== 'string' && (blocks.has(node.tag) || node.children.some(isBlock));
const isBlank = (node: HtmlNode): boolean =>
  typeof node === 'string' ? node.trim() === '' && !node.includes('\u00a0') : false;

const Inline = ({ node }: { node: HtmlNode }): ReactNode => {
  const tagStyles = use(TagStylesContext);
  // Each text gets its own element: once the browser has translated the page, React can't change a text that has
  // siblings.
  if (typeof node === 'string') return <Typography.Text>{node}</Typography.Text>;
  const { tag, href, children } = node;
  if (tag === 'br') return <Typography.Text>{'\n'}</Typography.Text>;
  const inner = children.map((child, at) => <Inline key={at.toString()} node={child} />);
  if (tag === 'a' && href)
    return (
      <Typography.Text role="link" style={tagStyles.a} onPress={() => openWebPage(href).catch(onErrorAlert)}>
        {inner}
      </Typography.Text>
    );
  return tagStyles[tag] ? <Typography.Text style={tagStyles[tag]}>{inner}</Typography.Text> : inner;
};

/** As wide as the text, with the proportions of the loaded picture. */
const Picture = ({ src }: { src: string }) => {
  const [aspectRatio, setAspectRatio] = useState(1.5);
  return (
    <KesImage
      uri={src}
      onLoad={({ source: { width, height } }) => width && height && setAspectRatio(width / height)}
      style={[styles.picture, { aspectRatio }]}
    />
  );
};

interface FlowProps {
  nodes: HtmlNode[];
  textStyle?: StyleProp<TextStyle>;
}

const Block = ({ element, textStyle }: { element: HtmlElement; textStyle?: StyleProp<TextStyle> }) => {
  const { rpx } = useResponsiveContext();
  const { tag, src, children } = element;
  const look = use(TagStylesContext)[tag];
  const scaled = look && {
    ...look,
    fontSize: look.fontSize && rpx(look.fontSize),
    lineHeight: look.lineHeight && rpx(look.lineHeight),
  };
  const flow = <Flow nodes={children} textStyle={[textStyle, scaled]} />;
  switch (tag) {
    case 'img':
      return /^https?:/.test(src ?? '') && <Picture src={src ?? ''} />;
    case 'hr':
      return <View style={styles.line} />;
    case 'table':
      return <View style={[styles.table, { marginVertical: rpx(8) }]}>{flow}</View>;
    case 'tr':
      return <View style={styles.tableRow}>{flow}</View>;
    case 'td':
    case 'th':
      return <View style={styles.tableCell}>{flow}</View>;
    case 'ul':
    case 'ol':
      return (
        <View style={{ marginVertical: rpx(4), gap: rpx(2) }}>
          {children
            .filter((child) => !isBlank(child))
            .map((child, at) => (
              <View key={at.toString()} style={styles.listItem}>
                <Typography.Text style={[textStyle, { minWidth: rpx(18) }]}>
                  {tag === 'ol' ? `${at + 1}.` : '•'}
                </Typography.Text>
                <View style={styles.listText}>
                  <Flow nodes={typeof child === 'string' ? [child] : child.children} textStyle={textStyle} />
                </View>
              </View>
            ))}
        </View>
      );
    case 'h1':
    case 'h2':
    case 'h3':
    case 'h4':
    case 'h5':
      return <View style={{ marginTop: rpx(8), marginBottom: rpx(4) }}>{flow}</View>;
    default:
      return flow;
  }
};

/** Renders block elements one below the other, and the inline nodes between two of them as one text. */
const Flow = ({ nodes, textStyle }: FlowProps) => {
  const rows: (HtmlElement | HtmlNode[])[] = [];
  for (const node of nodes) {
    const last = rows.at(-1);
    if (isBlock(node)) rows.push(node);
    else if (Array.isArray(last)) last.push(node);
    else rows.push([node]);
  }
  return rows.map((row, at) => {
    const key = at.toString();
    if (!Array.isArray(row)) return <Block key={key} element={row} textStyle={textStyle} />;
    if (row.every(isBlank)) return <Fragment key={key} />;
    return (
      <Typography.Text key={key} style={textStyle}>
        {row.map((node, place) => (
          <Inline
            key={place.toString()}
            node={typeof node === 'string' && !place ? node.trimStart() : node}
          />
        ))}
      </Typography.Text>
    );
  });
};

interface HtmlViewProps {
  html: string;
  textStyle?: StyleProp<TextStyle>;
  /** Override the default styles of tags. */
  tagStyles?: TagStyles;
}

/** Renders untrusted HTML with the app's own components. Scripts, styles and frames are dropped. */
export const HtmlView = ({ html, textStyle, tagStyles }: HtmlViewProps) => (
  <TagStylesContext value={useMemo(() => ({ ...ownTagStyles, ...tagStyles }), [tagStyles])}>
    <View>
      <Flow nodes={useMemo(() => parseHtml(html), [html])} textStyle={textStyle} />
    </View>
  </TagStylesContext>
);

const border = { borderColor: Neutrals.Gray4 };
const line = StyleSheet.hairlineWidth;
const styles = StyleSheet.create({
  picture: { width: '100%', borderRadius: 8, marginVertical: 8 },
  line: { height: line, backgroundColor: Neutrals.Gray4, marginVertical: 8 },
  tableRow: { flexDirection: 'row' },
  table: { ...border, borderTopWidth: line, borderLeftWidth: line },
  tableCell: { ...border, flex: 1, padding: 6, borderRightWidth: line, borderBottomWidth: line },
  listItem: { flexDirection: 'row' },
  listText: { flex: 1 },
});
