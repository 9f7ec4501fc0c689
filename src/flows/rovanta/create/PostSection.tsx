import { View } from 'react-native';
import { PostLinkPostType } from '@/api/enums/postLinks';
import { BoolSelectorCell } from '@/components/cells/BoolSelectorCell';
import type { Form } from '@/components/forms/useForm';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';
import { InstagramPosts } from '@/flows/rovanta/pickers/InstagramPosts';
import { PickerDrop } from '@/flows/rovanta/pickers/PickerDrop';
import type { PostLinkValues } from '@/flows/rovanta/rules/postLinkFields';
import { useConnectedRovantaChannels } from '@/services/postLinks/useConnectedRovantaChannels';
import { FormSection } from './FormSection';

/** Chooses the Instagram account and the post that the rule watches. Both are fixed once the rule is saved. */
export const PostSection = ({ form, isLocked }: { form: Form<PostLinkValues>; isLocked: boolean }) => {
  const { rpx } = useResponsiveContext();
  const { channels = [], loading } = useConnectedRovantaChannels();
  const { instagramAccount, postType, selectedPost } = form.value;

  // The selected post belongs to the previous account: with it the rule would never fire.
  const chooseAccount = (id: string) => {
    if (id === instagramAccount) return;
    form.update.instagramAccount(id);
    form.update.selectedPost(undefined);
  };
  const renderPostType = (title: string, type: PostLinkPostType) => {
    const lockedColor = type === postType ? '#b7b7b7' : '#ddd';
    return (
      <BoolSelectorCell
        title={title}
        value={type === postType}
        onChange={() => form.update.postType(type)}
        disabled={isLocked}
        color={isLocked ? lockedColor : undefined}
        style={[{ flex: 1 }, isLocked && { backgroundColor: Colors.Gray10 }]}
      />
    );
  };
  return (
    <FormSection label="Select Instagram Account:">
      <PickerDrop
        data={channels.map(({ id = '', name = '' }) => ({ value: id, label: name }))}
        selectedValue={instagramAccount}
        onValueChange={chooseAccount}
        placeholderText="Select Account"
        disabled={isLocked}
        loadingSpinner={loading}
      />
      {!!instagramAccount && (
        <View style={{ flexDirection: 'row', gap: rpx(10) }}>
          {renderPostType('Next Post', PostLinkPostType.NextPost)}
          {renderPostType('Existing Post', PostLinkPostType.ExistingPost)}
        </View>
      )}
      {!!instagramAccount && postType === PostLinkPostType.ExistingPost && (
        <InstagramPosts
          key={instagramAccount}
          channelId={instagramAccount}
          selected={selectedPost}
          disabled={isLocked}
          onSelect={form.update.selectedPost}
        />
      )}
    </FormSection>
  );
};
