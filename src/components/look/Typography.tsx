import { Paragraph } from './Paragraph';
import { type TextDefaults, TextRun, type TypographyProps } from './TextRun';

const textOf = (defaults: TextDefaults) => (props: TypographyProps) => (
  <TextRun defaults={defaults} {...props} />
);

const titleLevels = {
  1: { size: 24, lineHeight: 32, face: 'bold' },
  2: { size: 20, lineHeight: 28, face: 'bold' },
  3: { size: 18, lineHeight: 26, face: 'bold' },
  4: { size: 16, lineHeight: 22, face: 'semiBold' },
  5: { size: 14, lineHeight: 20, face: 'semiBold' },
} satisfies Record<number, TextDefaults>;

export interface TitleProps extends TypographyProps {
  level?: keyof typeof titleLevels;
}

/** The app's text components. Properties override their default sizes and faces. */
export const Typography = {
  Text: textOf({ size: 14, lineHeight: 21, face: 'normal' }),
  Label: textOf({ size: 12, lineHeight: 16, face: 'medium' }),
  Body: textOf({ size: 14, lineHeight: 21, face: 'normal' }),
  H1: textOf({ size: 28, lineHeight: 34, face: 'bold' }),
  H2: textOf({ size: 22, lineHeight: 28, face: 'bold' }),
  H3: textOf({ size: 18, lineHeight: 24, face: 'semiBold' }),
  Title: ({ level = 3, ...props }: TitleProps) => <TextRun defaults={titleLevels[level]} {...props} />,
  ButtonText: textOf({ size: 12, lineHeight: 18, face: 'semiBold' }),
  SectionHeader: textOf({ size: 16, lineHeight: 24, face: 'bold' }),
  Paragraph,
};
