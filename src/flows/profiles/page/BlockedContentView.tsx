import { ScrollView } from 'react-native';
import { Typography } from '@/components/look/Typography';

export const BlockedContentView = () => (
  <ScrollView contentContainerStyle={{ flexGrow: 1, alignItems: 'center', justifyContent: 'center' }}>
    <Typography.Text opacity={0.7}>No contents available right now.</Typography.Text>
  </ScrollView>
);
