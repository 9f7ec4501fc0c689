import { ActivityIndicator } from 'react-native';
import { Center } from '@/components/layout/Center';
import { Typography } from '@/components/look/Typography';

/** A loading indicator that fills its parent. */
export const CenterLoading = ({ msg, whiteBg = false }: { msg?: string; whiteBg?: boolean }) => (
  <Center style={{ flex: 1, backgroundColor: whiteBg ? 'white' : 'black' }}>
    <ActivityIndicator color={whiteBg ? 'black' : 'white'} />
    {msg && (
      <Typography.Text color="white" mt={5}>
        {msg}
      </Typography.Text>
    )}
  </Center>
);
