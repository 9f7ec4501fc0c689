import type { ReactNode } from 'react';
import { Linking, Platform, type StyleProp, Text, type TextStyle } from 'react-native';
import { Colors } from '@/components/look/Colors';
import { onErrorAlert } from '@/services/errors/onErrorAlert';

interface LinkTextProps {
  /** A web or "mailto:" URL. */
  href: string;
  /** Called instead of opening `href`. */
  onPress?: () => void;
  style?: StyleProp<TextStyle>;
  children?: ReactNode;
}

/** A link inside a text. Its URL opens outside the app. */
export const LinkText = ({ href, onPress, style, children }: LinkTextProps) => {
  const isAnchor = Platform.OS === 'web';
  const anchor = { href, hrefAttrs: href.startsWith('mailto:') ? {} : { target: '_blank', rel: 'noopener' } };
  return (
    <Text
      role="link"
      {...(isAnchor && anchor)}
      onPress={(event) => {
        if (onPress) {
          event.preventDefault();
          onPress();
        } else if (!isAnchor) Linking.openURL(href).catch(onErrorAlert);
      }}
      style={[{ color: Colors.Purple }, style]}
    >
      {children}
    </Text>
  );
};
