import { useState } from 'react';
import { type LayoutChangeEvent, type StyleProp, StyleSheet, type TextStyle, View } from 'react-native';
import { type TextDefaults, TextRun, type TypographyProps } from './TextRun';

const paragraph: TextDefaults = { size: 14, lineHeight: 22, face: 'normal' };

interface Ellipsis {
  numberOfLines: number;
  moreLessStyle?: StyleProp<TextStyle>;
}

export interface ParagraphProps extends TypographyProps {
  /** Cuts texts that are longer than `numberOfLines`, with a "Show more" button below. */
  ellipsis?: Ellipsis;
}

export const Paragraph = ({ ellipsis, ...props }: ParagraphProps) =>
  ellipsis ? (
    <CollapsibleParagraph ellipsis={ellipsis} {...props} />
  ) : (
    <TextRun defaults={paragraph} {...props} />
  );

const heightOf = (setHeight: (height: number) => void) => (event: LayoutChangeEvent) =>
  setHeight(event.nativeEvent.layout.height);

const CollapsibleParagraph = ({
  ellipsis,
  mt,
  mb,
  ml,
  mr,
  margin,
  marginHorizontal,
  marginVertical,
  alignSelf,
  ...props
}: ParagraphProps & { ellipsis: Ellipsis }) => {
  const [isOpen, setIsOpen] = useState(false);
  const [wholeHeight, setWholeHeight] = useState(0);
  const [cutHeight, setCutHeight] = useState(0);
  const spaces = {
    margin,
    marginHorizontal,
    marginVertical,
    marginTop: mt,
    marginBottom: mb,
    marginLeft: ml,
    marginRight: mr,
    alignSelf,
  };
  return (
    <View style={spaces}>
      <View aria-hidden pointerEvents="none" style={styles.measure}>
        <TextRun defaults={paragraph} {...props} onLayout={heightOf(setWholeHeight)} />
      </View>
      <TextRun
        defaults={paragraph}
        {...props}
        numberOfLines={isOpen ? undefined : ellipsis.numberOfLines}
        onLayout={isOpen ? undefined : heightOf(setCutHeight)}
      />
      {wholeHeight > cutHeight + 1 && (
        <TextRun
          defaults={{ ...paragraph, face: 'semiBold' }}
          role="button"
          onPress={() => setIsOpen(!isOpen)}
          style={ellipsis.moreLessStyle}
        >
          {isOpen ? 'Show less' : 'Show more'}
        </TextRun>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  measure: { position: 'absolute', top: 0, left: 0, right: 0, opacity: 0, zIndex: -1 },
});
