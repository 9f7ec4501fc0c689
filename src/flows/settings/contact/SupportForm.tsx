import type { ReactNode } from 'react';
import { useState } from 'react';
import { useOnPromise } from '@/components/actions/useOnPromise';
import { Button } from '@/components/buttons/Button';
import type { InputProps } from '@/components/forms/Input';
import { Input } from '@/components/forms/Input';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';
import { Typography } from '@/components/look/Typography';
import { useRootNavigation } from '@/components/navigation/useRootNavigation';
import { useSetIQKeyboardManager } from '@/components/navigation/useSetIQKeyboardManager';
import { FullScreenPhotoViewer } from '@/components/photoViewer/FullScreenPhotoViewer';
import { PanelBottomView } from '@/components/sheets/PanelBottomView';
import { PanelScrollView } from '@/components/sheets/PanelScrollView';
import { PanelScrollViewProvider } from '@/components/sheets/PanelScrollViewProvider';
import { useSettingsNavigation } from '@/flows/settings/useSettingsNavigation';
import { currentUserId } from '@/services/session/currentUserId';
import { uploadFile } from '@/services/uploads/uploadFile';
import { Screenshots } from './Screenshots';

interface SupportFormProps {
  type: 'customer' | 'seller';
  isValid: boolean;
  /** Sends the request. `screenshots` are the URLs of the uploaded images. */
  onSend: (screenshots: string[]) => Promise<unknown>;
  description: Pick<InputProps, 'value' | 'onChangeText' | 'errorMsg' | 'placeholder'>;
  /** The fields above the screenshots, which differ between buyers and sellers. */
  children: (isSending: boolean) => ReactNode;
}

/** What the support forms of buyers and sellers share: screenshots, a description, and sending. */
export const SupportForm = ({ type, isValid, onSend, description, children }: SupportFormProps) => {
  const { rpx } = useResponsiveContext();
  const navigation = useSettingsNavigation();
  const rootStack = useRootNavigation();
  const [width, setWidth] = useState(0);
  const [screenshots, setScreenshots] = useState<string[]>([]);
  const [viewedIndex, setViewedIndex] = useState<number>();
  useSetIQKeyboardManager(true);

  const addScreenshot = () =>
    rootStack.push('_camera', {
      title: 'Add Screenshot',
      type: 'photo',
      skipConfirmation: true,
      onSelected: (uri) => setScreenshots((earlier) => [...earlier, uri]),
    });
  const { loading, onPromise: send } = useOnPromise(async () => {
    const sender = currentUserId();
    const uploaded: string[] = [];
    for (const uri of screenshots) uploaded.push(await uploadFile({ uri, type: 'photo' }));
    // Another user may have signed in during the uploads, and would be the sender.
    if (currentUserId() !== sender) return;
    await onSend(uploaded);
    if (navigation.isFocused()) navigation.replace('_contactSupportSuccess', { type });
  });
  return (
    <PanelScrollViewProvider>
      <PanelScrollView
        style={{ flex: 1 }}
        contentContainerStyle={{ gap: rpx(14), padding: 20 }}
        keyboardShouldPersistTaps="handled"
        onContentSizeChange={setWidth}
      >
        <Typography.Text align="center" color={Colors.Gray7}>
          {'Someone will contact you shortly. \nPlease explain your issue.'}
        </Typography.Text>
        {children(loading)}
        <Typography.Label color={Colors.Gray2}>Upload a screenshot</Typography.Label>
        <Screenshots
          containerWidth={width}
          screenshots={screenshots}
          onAdd={addScreenshot}
          onPress={(uri) => setViewedIndex(screenshots.indexOf(uri))}
          onRemove={(uri) => setScreenshots(screenshots.filter((other) => other !== uri))}
        />
        <Input {...description} multiline numberOfLines={5} editable={!loading} />
      </PanelScrollView>
      <PanelBottomView>
        <Button title="Send" disabled={!isValid} loading={loading} onPress={send} />
      </PanelBottomView>
      <FullScreenPhotoViewer
        photos={screenshots}
        index={viewedIndex}
        show={viewedIndex !== undefined}
        hideShareButton
        onDismiss={() => setViewedIndex(undefined)}
      />
    </PanelScrollViewProvider>
  );
};
