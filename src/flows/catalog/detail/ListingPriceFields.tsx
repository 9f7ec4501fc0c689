import { CircleButtonStepper } from '@/components/buttons/CircleButtonStepper';
import { renderControlFormField } from '@/components/forms/renderControlFormField';
import type { Form } from '@/components/forms/useForm';
import { HStack } from '@/components/layout/HStack';
import { Typography } from '@/components/look/Typography';
import { PriceInput } from '@/flows/catalog/fields/PriceInput';
import { SetAsFreeRow } from '@/flows/catalog/free/SetAsFreeRow';
import { useListingManagementNavigation } from '@/flows/catalog/useListingManagementNavigation';
import type { ListingValues } from './listingForm';

/** Fields for price and stock. Shown unless the variants have prices of their own. */
export const ListingPriceFields = ({ form, editable }: { form: Form<ListingValues>; editable: boolean }) => {
  const navigation = useListingManagementNavigation();
  const { free, quantity = 0 } = form.value;
  const field = renderControlFormField(form);
  const locked = free && { value: undefined, errorMsg: undefined };
  return (
    <>
      <PriceInput
        {...field('price')}
        {...locked}
        editable={editable && !free}
        placeholder="$0.00"
        aria-label="Price"
      />
      <PriceInput
        {...field('discountPrice')}
        {...locked}
        editable={editable && !free}
        placeholder="Discount Price"
        clearButtonMode="always"
      />
      <SetAsFreeRow
        isFree={free}
        onChange={form.update.free}
        onMoreInfoPress={() => navigation.navigate('_freeListingNote')}
      />
      <HStack>
        <Typography.Text semiBold>Quantity:</Typography.Text>
        <CircleButtonStepper min={0} max={10_000} current={quantity} onChange={form.update.quantity} />
      </HStack>
    </>
  );
};
