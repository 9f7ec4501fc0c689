import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { BackButton } from '@/components/buttons/BackButton';
import { HeaderBackIcon } from '@/components/header/HeaderBackIcon';
import { Typography } from '@/components/look/Typography';

/** Takes the place of the stack's header, which the editor's other pages have. */
export const EditListingHeader = ({ title }: { title: string | undefined }) => {
  const { top } = useSafeAreaInsets();
  return (
    <View style={[styles.header, { marginTop: top }]}>
      <BackButton>
        <HeaderBackIcon size={40} />
      </BackButton>
      <Typography.Text semiBold align="center" numberOfLines={1} style={styles.title}>
        {title}
      </Typography.Text>
      <View style={styles.balance} />
    </View>
  );
};

const styles = StyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'center', height: 44 },
  title: { flex: 1 },
  balance: { width: 40 },
});
