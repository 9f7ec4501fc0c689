import type { PropsWithChildren } from 'react';
import { View } from 'react-native';
import { Typography } from '@/components/look/Typography';

/** The text above a form that says what the form is for. */
export const FormText = ({ children }: PropsWithChildren) => (
  <Typography.Text semiBold align="center" size={12} lineHeight={18} color="#4A4A4A">
    {children}
  </Typography.Text>
);

export const FormTextCell = ({ children }: PropsWithChildren) => (
  <View style={{ paddingHorizontal: 12, paddingBottom: 16 }}>{children}</View>
);
