import { Colors } from '@/components/look/Colors';
import { Typography } from '@/components/look/Typography';
import { PreviewSectionTitle } from '@/flows/purchase/preview/PreviewSectionTitle';

export const RequiredTitle = ({ title }: { title: string }) => (
  <PreviewSectionTitle>
    {title}
    <Typography.Text color={Colors.Red}> *</Typography.Text>
  </PreviewSectionTitle>
);
