import type { StyleProp, TextStyle } from 'react-native';
import { HtmlView } from '@/components/html/HtmlView';
import { isHtml } from '@/components/html/isHtml';
import { markdownToHtml } from '@/components/html/markdownToHtml';
import { Colors } from '@/components/look/Colors';
import { FontFamily } from '@/components/look/FontFamily';
import { Typography } from '@/components/look/Typography';
import type { EditorialValue } from '@/domain/publicConfig/PublicConfig';

interface EditorialTextProps {
  value: string | undefined;
  format?: EditorialValue['format'];
  textStyle?: StyleProp<TextStyle>;
  /** The colour of bold text in Markdown. */
  accent?: string;
}

/** A text that can be replaced in the public config, in the format given there. */
export const EditorialText = ({
  value,
  format = 'text',
  textStyle,
  accent = Colors.Purple,
}: EditorialTextProps) => {
  const text = value?.trim();
  if (!text) return null;
  switch (format) {
    case 'markdown':
      return (
        <HtmlView
          html={markdownToHtml(text)}
          textStyle={[{ fontFamily: FontFamily.SemiBold }, textStyle]}
          tagStyles={{ strong: { fontFamily: FontFamily.Bold, color: accent } }}
        />
      );
    case 'html':
      if (isHtml(text)) return <HtmlView html={text} textStyle={textStyle} />;
      return <Typography.Body style={textStyle}>{text}</Typography.Body>;
    case 'text':
      return <Typography.Text style={textStyle}>{text}</Typography.Text>;
    default:
      return null;
  }
};
