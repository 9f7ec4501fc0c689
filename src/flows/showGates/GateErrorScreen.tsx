import { StackActions, useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/buttons/Button';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { testId } from '@/domain/basics/testId';
import { Notice } from './Notice';

interface GateErrorScreenProps {
  message: string;
  buttonColor: string;
  buttonTextColor: string;
}

/** Shows why the viewer can't enter the show, with a button back to the first step. */
export const GateErrorScreen = ({ message, buttonColor, buttonTextColor }: GateErrorScreenProps) => {
  const { rpx } = useResponsiveContext();
  const navigation = useNavigation();
  return (
    <View style={[styles.page, { padding: rpx(20), paddingTop: rpx(60) }]}>
      <Notice message={message} color="#e4ff5f" iconColor="#e4ff5f" background="rgba(98,143,45,1)" />
      <Button
        title="Go Back"
        backgroundColor={buttonColor}
        textStyle={{ color: buttonTextColor }}
        onPress={() => navigation.dispatch(StackActions.popToTop())}
        testID={testId('go_back_button')}
      />
    </View>
  );
};

const styles = StyleSheet.create({ page: { flex: 1, justifyContent: 'space-between' } });
