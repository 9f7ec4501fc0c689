import { LinkButton } from '@/components/buttons/LinkButton';
import { HStack } from '@/components/layout/HStack';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';
import { Typography } from '@/components/look/Typography';
import { kTaxCodeSearchPageUrl } from '@/domain/constants';
import { ExternalLinkIcon } from '@/flows/catalog/fields/ExternalLinkIcon';

/** A title, and a link to a search for tax codes. */
export const SearchTaxCodes = ({ title }: { title: string }) => {
  const { rpx } = useResponsiveContext();
  return (
    <HStack justifyContent="flex-start" style={{ gap: rpx(4) }}>
      <Typography.Text bold style={{ flex: 1 }}>
        {title}
      </Typography.Text>
      <ExternalLinkIcon size={rpx(14)} fill={Colors.Gray3} />
      <LinkButton title="Search Tax Codes" url={kTaxCodeSearchPageUrl} textStyle={{ color: Colors.Gray7 }} />
    </HStack>
  );
};
