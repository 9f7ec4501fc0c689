import { StyleSheet, View } from 'react-native';
import { useCurrentShow } from '@/appComponents/currentShow/useCurrentShow';
import { useIsMobileLayout } from '@/components/layout/useIsMobileLayout';
import { showInfo } from '@/domain/show/showInfo';
import { WiredCommentInput } from '@/flows/showcase/commentInput/WiredCommentInput';
import { ShowCaseCommonActionButtons } from './ShowCaseCommonActionButtons';

/** What one can do at the foot of a show. On wide layouts the round buttons stand elsewhere. */
export const ShowCaseActionBar = () => {
  const { showComment } = showInfo(useCurrentShow());
  const isMobile = useIsMobileLayout();
  return (
    <View style={styles.bar}>
      {showComment && <WiredCommentInput style={styles.input} />}
      {isMobile && <ShowCaseCommonActionButtons orientation="horizontal" />}
    </View>
  );
};

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', justifyContent: 'space-between' },
  input: { flex: 1 },
});
