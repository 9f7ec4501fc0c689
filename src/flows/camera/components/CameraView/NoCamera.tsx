import { StyleSheet } from 'react-native';
import { Center } from '@/components/layout/Center';
import { Typography } from '@/components/look/Typography';
import type { AssetType } from '@/services/uploads/uploadFile';

interface NoCameraProps {
  reason: string;
  type: AssetType;
}

/** Shown instead of the camera's image if there is no camera, or no permission to use it. */
export const NoCamera = ({ reason, type }: NoCameraProps) => (
  <Center style={styles.page}>
    <Typography.Text align="center" color="white">
      {`${reason}\nYou can choose a ${type} from your library.`}
    </Typography.Text>
  </Center>
);

const styles = StyleSheet.create({ page: { flex: 1, padding: 32 } });
