import { Fragment } from 'react';
import { Colors } from '@/components/look/Colors';
import type { TypographyProps } from '@/components/look/TextRun';
import { Typography } from '@/components/look/Typography';

export const Highlight = (text: TypographyProps) => (
  <Typography.Text semiBold color={Colors.Black} {...text} />
);

type Highlighted = string | null | undefined | { text: string; color: string };

/** A sentence whose inserted parts stand out: highlighting`Thank you, ${name}!` */
export const highlighting = (sentence: TemplateStringsArray, ...parts: Highlighted[]) =>
  sentence.map((words, i) => {
    const part = parts[i];
    const { text, color = Colors.Black } = typeof part === 'string' ? { text: part } : (part ?? {});
    return (
      // biome-ignore lint/suspicious/noArrayIndexKey: the pieces of a sentence never move
      <Fragment key={i}>
        {words}
        {text && <Highlight color={color}>{text}</Highlight>}
      </Fragment>
    );
  });
