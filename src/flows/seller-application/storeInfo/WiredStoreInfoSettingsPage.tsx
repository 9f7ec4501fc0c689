import { View } from 'react-native';
import { PreviewProfileButton } from '@/appComponents/profileEditing/PreviewProfileButton';
import { ProfileSampleData } from '@/appComponents/profileEditing/ProfileSampleData';
import { UpdateAvatar } from '@/appComponents/profileEditing/UpdateAvatar';
import { Button } from '@/components/buttons/Button';
import { LinkButton } from '@/components/buttons/LinkButton';
import { FieldMessage } from '@/components/forms/FieldMessage';
import { fitCode } from '@/components/forms/fitCode';
import { Input } from '@/components/forms/Input';
import { renderControlFormField } from '@/components/forms/renderControlFormField';
import { kHashtagsDeprecated } from '@/components/layout/kHashtagsDeprecated';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';
import { useDraft } from '@/components/modals/useDraft';
import { useNavBack } from '@/components/navigation/useNavBack';
import { useSetIQKeyboardManager } from '@/components/navigation/useSetIQKeyboardManager';
import { Panel } from '@/components/sheets/Panel';
import { kSellerCategoryCountMax, kSellerPasscodeLengthMax } from '@/domain/constants';
import type { StoreInfoParams } from '@/flows/seller-application/StoreSetUpParamList';
import { usePageViewTracking } from '@/services/analytics/usePageViewTracking';
import { safeMarkDevFlag } from '@/services/debugFlags/safeMarkDevFlag';
import { featureFlags } from '@/services/publicConfig/featureFlags';
import { useCurrentUserPrivateProfile } from '@/services/session/useCurrentUserPrivateProfile';
import { CategoriesControl } from './CategoriesControl';
import { FeaturedCoverImageField } from './FeaturedCoverImageField';
import { HashTagInput } from './HashTagInput';
import { HelpText, HighlightText, Title } from './texts';
import { useEditStoreCategories } from './useEditStoreCategories';
import { useSaveStoreInfo } from './useSaveStoreInfo';
import { useStoreInfoForm } from './useStoreInfoForm';

const offersSampleData = safeMarkDevFlag(false);
const hasAnnouncement = featureFlags.enableProfileAnnouncement;

/** The settings page for what buyers see of the store. */
const WiredStoreInfoSettingsPage = ({ onPreview, onPageViewed }: StoreInfoParams) => {
  const { rpx } = useResponsiveContext();
  const { form, profile, isAvatarRequired } = useStoreInfoForm();
  const categoriesControl = useEditStoreCategories();
  const navBack = useNavBack();
  const { loading, onPromise: save } = useSaveStoreInfo(form.value, () => {
    endDraft();
    navBack();
  });
  const isConfirmed = useCurrentUserPrivateProfile()?.storeInfoConfirmed === true;
  const endDraft = useDraft(Object.keys(form.touched).length > 0, loading);
  useSetIQKeyboardManager(true);
  usePageViewTracking((events) => {
    if (!onPageViewed?.(events)) events.storeInfoPageViewed();
  });

  const field = renderControlFormField(form);
  const { avatar, storeName, bio, announcement, defaultCoverImage, hashtags } = form.value;
  const isAvatarMissing = isAvatarRequired && !avatar;
  const preview = () =>
    onPreview?.({
      type: 'store',
      avatar,
      name: storeName,
      announcement: hasAnnouncement ? announcement : '',
      bio,
    });
  const fillWithSampleData = () => {
    form.update.bio(ProfileSampleData.bio);
    if (hasAnnouncement) form.update.announcement(ProfileSampleData.announcement);
  };
  return (
    <Panel
      bar={
        <>
          <Button
            title={isConfirmed ? 'Save' : 'Confirm'}
            disabled={!form.allValid || isAvatarMissing || !categoriesControl.categories.length}
            loading={loading}
            onPress={save}
          />
          <PreviewProfileButton onPress={preview} />
        </>
      }
    >
      {offersSampleData && (
        <LinkButton
          title="Fill with Sample Data"
          textStyle={{ color: Colors.Gray7 }}
          onPress={fillWithSampleData}
          style={{ alignSelf: 'flex-end' }}
        />
      )}
      <View style={{ marginTop: rpx(-18) }}>
        <Title text="Store name" required />
        <Input placeholder="Store Name" {...field('storeName')} editable={!loading} />
      </View>

      <Title text="Store Profile Image" required={isAvatarRequired} />
      <HelpText>Add your logo or an image that best represents your style and store</HelpText>
      <UpdateAvatar
        profile={profile}
        avatar={avatar}
        update={form.update.avatar}
        disabled={loading}
        style={{
          padding: rpx(12),
          borderRadius: rpx(10),
          borderWidth: 1,
          borderColor: isAvatarMissing ? Colors.Red : 'transparent',
          backgroundColor: Colors.LayoutBG,
        }}
      />
      <FieldMessage message={isAvatarMissing ? 'This avatar field is required' : undefined} />

      <Title text="Bio" required />
      <HelpText>Tell your customers about you, your store and your products</HelpText>
      <Input multiline placeholder="About" {...field('bio')} editable={!loading} />

      <Title text="Featured Store Cover" required />
      <HelpText>
        Your cover photo is what appears in the KVR shop feed and other stuff, for example, in{' '}
        <HighlightText>New to Zezozoredaz</HighlightText>, <HighlightText>Featured Stores</HighlightText>,
        etc.
      </HelpText>
      <FeaturedCoverImageField
        value={defaultCoverImage}
        onChange={form.update.defaultCoverImage}
        disabled={loading}
      />

      <Title text="Categories" required />
      <HelpText>
        Make your store discoverable, and choose up to 3 categories. You can edit these at any time!{' '}
        <HighlightText>Your first category is the primary category</HighlightText>.
      </HelpText>
      <CategoriesControl max={kSellerCategoryCountMax} {...categoriesControl} />

      {hasAnnouncement && (
        <>
          <Title text="Announcements" />
          <Input multiline placeholder="Announcements" {...field('announcement')} editable={!loading} />
        </>
      )}

      <Title text="Referral Code" />
      <Input
        {...field('sellerPasscode')}
        placeholder="Referral Code"
        editable={!loading}
        onChangeText={(text) => form.update.sellerPasscode(fitCode(text, kSellerPasscodeLengthMax))}
      />

      {!kHashtagsDeprecated && (
        <>
          <Title text="Hashtags" />
          <HashTagInput tags={hashtags} setTags={form.update.hashtags} />
        </>
      )}
    </Panel>
  );
};
export default WiredStoreInfoSettingsPage;
