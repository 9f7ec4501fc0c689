import { useSelectColor } from '@/appComponents/storeStats/useSelectColor';
import { Colors } from '@/components/look/Colors';
import { Typography } from '@/components/look/Typography';

/** A user's bio, cut to three lines until the user expands it. */
export const Bio = ({ children }: { children: string }) => {
  const color = useSelectColor({ dark: Colors.Lime, light: Colors.Purple });
  return (
    <Typography.Paragraph ellipsis={{ numberOfLines: 3, moreLessStyle: { color } }}>
      {children}
    </Typography.Paragraph>
  );
};
