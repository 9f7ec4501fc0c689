import { memo, useState } from 'react';
import type { StyleProp, TextStyle } from 'react-native';
import { LinkButton } from '@/components/buttons/LinkButton';
import { HtmlView } from '@/components/html/HtmlView';
import { StackLayout } from '@/components/layout/StackLayout';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';
import { Typography } from '@/components/look/Typography';
import { cleanDescription, shownDescription } from './descriptionText';

interface ListingDescriptionProps {
  description: string | undefined;
  textStyle?: StyleProp<TextStyle>;
}

/** The seller's description. A long one is cut off until "Show More" is pressed. */
export const ListingDescription = memo(({ description, textStyle }: ListingDescriptionProps) => {
  const { rpx } = useResponsiveContext();
  const [isExpanded, setIsExpanded] = useState(false);
  const whole = cleanDescription(description);
  if (!whole) return null;
  const { text, isHtml, isLong } = shownDescription(whole, isExpanded);
  return (
    <StackLayout spacing={rpx(6)} alignItems="flex-start">
      {isHtml ? (
        <HtmlView html={text} textStyle={textStyle} />
      ) : (
        <Typography.Body lineHeight={rpx(18)} style={textStyle}>
          {text}
        </Typography.Body>
      )}
      {isLong && (
        <LinkButton
          title={isExpanded ? 'Show Less' : 'Show More'}
          hitSlop={10}
          textStyle={{ color: Colors.Gray2 }}
          onPress={() => setIsExpanded(!isExpanded)}
        />
      )}
    </StackLayout>
  );
});
