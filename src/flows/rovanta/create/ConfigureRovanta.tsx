import { SignedInOnly } from '@/appComponents/login/SignedInOnly';
import { useLoading } from '@/components/actions/useLoading';
import { useOnPromise } from '@/components/actions/useOnPromise';
import { ConfirmBar } from '@/components/buttons/ConfirmBar';
import { useLeaveScreen } from '@/components/buttons/useLeaveScreen';
import { Input } from '@/components/forms/Input';
import { renderControlFormField } from '@/components/forms/renderControlFormField';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';
import { useDraft } from '@/components/modals/useDraft';
import { wrapNavigatorScreen } from '@/components/navigation/wrapNavigatorScreen';
import { PanelScrollView } from '@/components/sheets/PanelScrollView';
import { PanelScrollViewProvider } from '@/components/sheets/PanelScrollViewProvider';
import { useInitializeRovantaPostLinkForUpdate } from '@/flows/rovanta/form/useInitializeRovantaPostLinkForUpdate';
import { useRovantaPostLinkForm } from '@/flows/rovanta/form/useRovantaPostLinkForm';
import { useSaveRovantaPostLink } from '@/flows/rovanta/form/useSaveRovantaPostLink';
import { type CommentField, kCommentFields } from '@/flows/rovanta/rules/postLinkFields';
import { showAlert } from '@/services/errors/showAlert';
import { rovantaDebug as debug } from '@/services/postLinks/rovantaDebug';
import { DestinationSection } from './DestinationSection';
import { FormSection } from './FormSection';
import { PostSection } from './PostSection';
import { PreviewCard } from './PreviewCard';
import { UploadThumbnailButton } from './UploadThumbnailButton';
import { type CreateRovantaParamList, useCreateRovantaNavigation } from './useCreateRovantaNavigation';

const responsePlaceholders: Record<CommentField, string> = {
  comment1: 'Response One',
  comment2: 'Response Two',
  comment3: 'Response Three',
  comment4: 'Response Four (Optional)',
  comment5: 'Response Five (Optional)',
  comment6: 'Response Six (Optional)',
  comment7: 'Response Seven (Optional)',
  comment8: 'Response Eight (Optional)',
  comment9: 'Response Nine (Optional)',
  comment10: 'Response Ten (Optional)',
};

const titleOf = (id: string | undefined) => (id ? 'Update Rovanta' : 'Create Rovanta');

const alertFailedSave = (failure: unknown) => {
  debug.error('Failed to save post link:', failure);
  const reason = failure instanceof Error ? failure.message : '';
  showAlert('Oops!', `An error occurred while saving the post link. Please try again later!\n${reason}`);
};

const Configure = ({ id, onDone }: CreateRovantaParamList['_configureRovanta']) => {
  const { rpx } = useResponsiveContext();
  const navigation = useCreateRovantaNavigation();
  const leave = useLeaveScreen();
  const loading = useLoading();
  const { form, buttonUrl, imageUrl } = useRovantaPostLinkForm(id);
  const { existingPostLink } = useInitializeRovantaPostLinkForUpdate(form);
  const savePostLink = useSaveRovantaPostLink();
  const field = renderControlFormField(form);
  const isEditing = !!id;

  const save = useOnPromise(
    async () => {
      loading.show();
      await savePostLink(form.value).finally(loading.hide);
      onDone?.();
      if (navigation.isFocused())
        navigation.replace('_publishRovantaSuccess', { title: titleOf(id), onDone: leave });
    },
    { onError: alertFailedSave },
  );
  useDraft(Object.keys(form.touched).length > 0, save.loading);
  return (
    <PanelScrollViewProvider>
      <PanelScrollView
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={{ padding: rpx(16), gap: rpx(22) }}
      >
        <Input {...field('name')} placeholder="Rovanta Name" />
        <DestinationSection form={form} edited={existingPostLink} />
        <PostSection form={form} isLocked={isEditing} />
        <FormSection label="Trigger Word(s) to monitor:" hint="(No spaces)" italicHint>
          <Input
            {...field('triggerWord')}
            placeholder="Word1,Word2,Word3"
            editable={!isEditing}
            style={isEditing && { backgroundColor: Colors.Gray10 }}
          />
        </FormSection>
        <FormSection label="Public Comment Response:" hint="(Randomly selected from below)" italicHint>
          {kCommentFields.map((name) => (
            <Input key={name} {...field(name)} placeholder={responsePlaceholders[name]} />
          ))}
        </FormSection>
        <FormSection label="Direct Message (DM):" hint="(Max 60 characters)">
          <Input {...field('dmResponse')} maxLength={60} placeholder="Type your response here" />
        </FormSection>
        <FormSection label="Button Text:" hint="(Max 20 characters)">
          <Input {...field('buttonText')} maxLength={20} placeholder="Type button title" />
        </FormSection>
        <UploadThumbnailButton onUploaded={form.update.imageURL} />
        <FormSection label="DM Preview:">
          <PreviewCard
            imageUri={imageUrl}
            description={form.value.dmResponse}
            buttonText={form.value.buttonText}
            buttonURL={buttonUrl}
          />
        </FormSection>
      </PanelScrollView>
      <ConfirmBar
        title="Save & Activate"
        disabled={!form.allValid || save.loading}
        onPress={save.onPromise}
      />
    </PanelScrollViewProvider>
  );
};

const ConfigureOwn = (params: CreateRovantaParamList['_configureRovanta']) => (
  <SignedInOnly>{() => <Configure {...params} />}</SignedInOnly>
);

export const ConfigureRovanta = wrapNavigatorScreen(ConfigureOwn, ({ route }) => ({
  title: titleOf(route.params?.id),
}));
