import { useRef, useState } from 'react';
import { Pressable, ScrollView, StyleSheet, View } from 'react-native';
import { Button, type ButtonProps } from '@/components/buttons/Button';
import { CloseIcon } from '@/components/icons/CloseIcon';
import { UserInterfaceIdiomProvider } from '@/components/layout/UserInterfaceIdiomProvider';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';
import { Typography } from '@/components/look/Typography';
import type { ConfirmationPageParams } from './ConfirmationPageParams';
import { ModalWrapper } from './ModalWrapper';
import type { ModalWrapperHandle } from './ModalWrapperProps';

const cancel: ButtonProps[] = [{ title: 'Cancel', backgroundColor: Colors.Gray4 }];

const ConfirmationPageContent = ({
  title,
  content,
  onConfirm,
  onDismiss,
  extraButtons = cancel,
}: ConfirmationPageParams) => {
  const { rpx } = useResponsiveContext();
  const modal = useRef<ModalWrapperHandle>(null);
  const [contentHeight, setContentHeight] = useState(0);
  /**
   * The pressed button's action. It runs after this page has closed, so that a page opened by the action lies directly
   * over the previous page.
   */
  const chosenAction = useRef<() => void>(undefined);
  const leaveThen = (act?: () => void) => () => {
    chosenAction.current ??= act;
    modal.current?.dismiss();
  };
  return (
    <ModalWrapper
      ref={modal}
      height={Math.max(rpx(400), contentHeight)}
      dismissible
      onClose={() => (chosenAction.current ?? onDismiss)?.()}
    >
      <UserInterfaceIdiomProvider name="confirmation" userInterfaceStyle="light">
        <ScrollView
          style={styles.page}
          contentContainerStyle={[
            styles.content,
            { gap: rpx(8), paddingVertical: rpx(22), paddingHorizontal: rpx(20) },
          ]}
          onContentSizeChange={(_width, height) => setContentHeight(height)}
        >
          <Typography.H3 align="center">{title}</Typography.H3>
          {typeof content === 'string' ? (
            <Typography.Text align="center">{content}</Typography.Text>
          ) : (
            content
          )}
          <View>
            <Button title="Confirm" onPress={leaveThen(onConfirm)} />
            {extraButtons.map((button) => (
              <View key={button.title} style={{ marginTop: rpx(5) }}>
                <Button {...button} onPress={leaveThen(button.onPress)} />
              </View>
            ))}
          </View>
        </ScrollView>
        <Pressable
          style={[styles.close, { right: rpx(7), top: rpx(7), width: rpx(50), height: rpx(50) }]}
          onPress={leaveThen()}
          role="button"
          aria-label="Close"
        >
          <CloseIcon size={rpx(18)} fill={Colors.Gray2} />
        </Pressable>
      </UserInterfaceIdiomProvider>
    </ModalWrapper>
  );
};
export default ConfirmationPageContent;

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: 'white' },
  content: { flexGrow: 1, justifyContent: 'space-between' },
  close: { position: 'absolute', alignItems: 'center', justifyContent: 'center' },
});
