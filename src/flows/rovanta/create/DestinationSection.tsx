import { PostLinkDestinationType } from '@/api/enums/postLinks';
import type { PostLink } from '@/api/models/postLinks';
import { SeeMore } from '@/components/buttons/SeeMore';
import { Input } from '@/components/forms/Input';
import { renderControlFormField } from '@/components/forms/renderControlFormField';
import type { Form } from '@/components/forms/useForm';
import { useRovantaDestinationTypePickerItems } from '@/flows/rovanta/form/useRovantaPostLinkForm';
import { ClipsVideos } from '@/flows/rovanta/pickers/ClipsVideos';
import { PickerDrop } from '@/flows/rovanta/pickers/PickerDrop';
import { ProductCards } from '@/flows/rovanta/pickers/ProductCards';
import type { PostLinkValues } from '@/flows/rovanta/rules/postLinkFields';
import { FormSection } from './FormSection';
import { useCreateRovantaNavigation } from './useCreateRovantaNavigation';

/** Chooses what the message's button opens: a clip, a product or any other link. */
export const DestinationSection = ({ form, edited }: { form: Form<PostLinkValues>; edited?: PostLink }) => {
  const { navigate } = useCreateRovantaNavigation();
  const destinations = useRovantaDestinationTypePickerItems(edited);
  const { destination, selectedClip, selectedProduct, otherLink = '' } = form.value;
  const { update } = form;
  return (
    <FormSection label="Select DM link destination:">
      <PickerDrop
        data={destinations}
        selectedValue={destination}
        onValueChange={update.destination}
        placeholderText="Select Destination"
      />
      {destination === PostLinkDestinationType.KesClip && (
        <>
          <ClipsVideos selected={selectedClip} onSelect={update.selectedClip} />
          <SeeMore onPress={() => navigate('_selectClip', { selectedClip, onDone: update.selectedClip })} />
        </>
      )}
      {destination === PostLinkDestinationType.Product && (
        <>
          <ProductCards selected={selectedProduct} onSelect={update.selectedProduct} />
          <SeeMore
            onPress={() =>
              navigate('_selectProduct', { selected: selectedProduct, onSelect: update.selectedProduct })
            }
          />
        </>
      )}
      {destination === PostLinkDestinationType.Other && (
        <Input
          {...renderControlFormField(form)('otherLink')}
          value={otherLink}
          placeholder="Type link here..."
          autoCapitalize="none"
          autoCorrect={false}
          keyboardType="url"
        />
      )}
    </FormSection>
  );
};
