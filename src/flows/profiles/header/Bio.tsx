import { useSelectColor } from '@/appComponents/storeStats/useSelectColor';
import { Colors } from '@/components/look/Colors';
import { Typography } from '@/components/look/Typography';

/** What somebody says about themselves; a long story opens on demand. */
export const Bio = ({ children }: { children: string }) => {
  const color = useSelectColor({ dark: Colors.Lime, light: Colors.Purple });
  return (
    <Typography.Paragraph ellipsis={{ numberOfLines: 3, moreLessStyle: { color } }}>
      {children}
    </Typography.Paragraph>
  );
};
