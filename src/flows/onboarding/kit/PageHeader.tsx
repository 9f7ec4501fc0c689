import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, Text, type TextStyle, View, type ViewStyle } from 'react-native';
import type { Rpx } from '@/components/layout/ResponsiveContextProvider';
import { FontFamily } from '@/components/look/FontFamily';
import { WiredBackButton } from './BackButton';
import { PressToDismissKeyboard } from './PressToDismissKeyboard';

interface PageTextProps {
  text: string;
  scaled: Rpx;
  style?: StyleProp<TextStyle>;
}

export const PageTitle = ({ text, scaled, style }: PageTextProps) => {
  const fontSize = scaled(26);
  const size = { fontSize, lineHeight: scaled(31), letterSpacing: fontSize * -0.03, marginTop: scaled(15) };
  return (
    <Text role="heading" style={[styles.title, size, style]}>
      {text}
    </Text>
  );
};

export const PageSubTitle = ({ text, scaled, style }: PageTextProps) => {
  const fontSize = scaled(16);
  const size = { fontSize, lineHeight: scaled(20), letterSpacing: fontSize * -0.05, marginTop: scaled(25) };
  return <Text style={[styles.subTitle, size, style]}>{text}</Text>;
};

export interface PageHeaderProps {
  title?: ReactNode;
  subTitle?: ReactNode;
  titleStyle?: StyleProp<TextStyle>;
  subTitleStyle?: StyleProp<TextStyle>;
  canGoBack?: boolean;
  onBackButtonPress?: () => void;
  scaled: Rpx;
  style?: StyleProp<ViewStyle>;
}

/** The back button, title and subtitle. A title that is an element rather than a string is rendered as it is. */
export const PageHeader = ({
  title,
  subTitle,
  titleStyle,
  subTitleStyle,
  canGoBack,
  onBackButtonPress,
  scaled,
  style,
}: PageHeaderProps) => (
  <View style={style}>
    <PressToDismissKeyboard />
    <WiredBackButton canGoBack={canGoBack} scaled={scaled} onPress={onBackButtonPress} />
    {typeof title === 'string' ? <PageTitle text={title} scaled={scaled} style={titleStyle} /> : title}
    {typeof subTitle === 'string' ? (
      <PageSubTitle text={subTitle} scaled={scaled} style={subTitleStyle} />
    ) : (
      subTitle
    )}
  </View>
);

const styles = StyleSheet.create({
  title: {
    alignSelf: 'center',
    textAlign: 'center',
    color: 'white',
    fontFamily: FontFamily.Sequel100Black45,
  },
  subTitle: { alignSelf: 'center', textAlign: 'center', color: '#8c8c8c', fontFamily: FontFamily.SemiBold },
});
