import { useOnPromise } from '@/components/actions/useOnPromise';
import type { ListingEditorParams } from '@/components/navigation/ListingEditorParams';
import { serverNow } from '@/services/cloud';
import { uploadFile } from '@/services/uploads/uploadFile';
import { type ListingValues, listingOfForm } from './listingForm';

const storedAddress = (uri: string) => (uri.startsWith('http') ? uri : uploadFile({ uri, type: 'photo' }));

/** Uploads new pictures, then passes the whole listing to the editor's `onCreate` or `onEdit`. */
export const useSaveListing = (editor: ListingEditorParams, close: () => void) => {
  const { loading, onPromise } = useOnPromise(async (values: ListingValues, defaultTaxCode?: string) => {
    const pictures = await Promise.all(values.images.map(storedAddress));
    const listing = listingOfForm(values, pictures, defaultTaxCode);
    await (editor.type === 'new'
      ? editor.onCreate({ ...listing, createdAt: serverNow }, close)
      : editor.onEdit({ ...editor.listing, ...listing }, close));
  });
  return { isSaving: loading, save: onPromise };
};
