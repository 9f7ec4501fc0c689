import { Fragment } from 'react';
import { type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native';
import { isDesktopBrowser } from '@/components/layout/isDesktopBrowser';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';
import { Typography } from '@/components/look/Typography';
import { kPrivacyPolicyUrl, kTermsOfServiceUrl } from '@/domain/constants';
import { TextLink } from './TextLink';

interface PurchasePreviewAgreementProps {
  style?: StyleProp<ViewStyle>;
  /** The style of the sentence with the links. */
  textStyle?: StyleProp<TextStyle>;
  showGuaranteedByKvr?: boolean;
}

const links = [
  { title: 'Terms of Service', url: kTermsOfServiceUrl },
  { title: 'Privacy Policy', url: kPrivacyPolicyUrl },
];
const separator = (index: number) => {
  if (index === 0) return ' ';
  return index < links.length - 1 ? ', ' : ' and ';
};

/** The terms to which the buyer agrees, in small print. */
export const PurchasePreviewAgreement = ({
  style,
  textStyle,
  showGuaranteedByKvr = false,
}: PurchasePreviewAgreementProps) => {
  const { rpx } = useResponsiveContext();
  const print = { size: rpx(10), lineHeight: rpx(15), color: Colors.Gray7, align: 'center' } as const;
  const window = isDesktopBrowser() ? { width: 1024, height: 768 } : undefined;
  return (
    <View style={style}>
      {showGuaranteedByKvr && (
        <Typography.Text {...print}>This purchase is guaranteed by Zezozoredaz*.</Typography.Text>
      )}
      <Typography.Text {...print} style={textStyle}>
        By continuing, you agree to our
        {links.map(({ title, url }, index) => (
          <Fragment key={title}>
            {separator(index)}
            <TextLink bold color={Colors.Black} url={url} options={window}>
              {title}
            </TextLink>
          </Fragment>
        ))}
        .
      </Typography.Text>
    </View>
  );
};
