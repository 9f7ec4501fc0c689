import { StyleSheet } from 'react-native';
import { Center } from '@/components/layout/Center';
import { Colors } from '@/components/look/Colors';
import { Typography } from '@/components/look/Typography';

export const EmptyProductSearchResults = () => (
  <Center style={styles.room}>
    <Typography.Text medium align="center" color={Colors.Gray7}>
      Your search does not match any products. Please make sure the search words are spelled correctly or try
      different words.
    </Typography.Text>
  </Center>
);

const styles = StyleSheet.create({ room: { flex: 1, padding: 30 } });
