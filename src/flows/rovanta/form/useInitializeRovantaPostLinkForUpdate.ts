import { useEffect, useState } from 'react';
import { PostLinkPostType } from '@/api/enums/postLinks';
import type { PostLink } from '@/api/models/postLinks';
import { useLoading } from '@/components/actions/useLoading';
import { useLeaveScreen } from '@/components/buttons/useLeaveScreen';
import type { Form } from '@/components/forms/useForm';
import type { Listing } from '@/domain/listing/Listing';
import type { PostLinkValues } from '@/flows/rovanta/rules/postLinkFields';
import { formValuesOf } from '@/flows/rovanta/rules/postLinkRequest';
import { getRovantaPostLinkActionUrl, parseRovantaLinkParams } from '@/flows/rovanta/rules/postLinkUrls';
import { snapshotToDataWithId } from '@/services/cloud';
import { showAlert } from '@/services/errors/showAlert';
import { storePublicListingQuery } from '@/services/listings/storePublicListingQuery';
import { rovantaDebug as debug } from '@/services/postLinks/rovantaDebug';
import { useRovantaService } from '@/services/postLinks/useRovantaService';
import { clipSearchResultItemToKesClipVideoInfo } from '@/services/videos/clipSearchResultItemToKesClipVideoInfo';
import { getVideoClipInfo } from '@/services/videos/clipsApi';
import { toId } from '@/wire/paths';

type Selection = 'selectedClip' | 'selectedProduct' | 'selectedPost';

const findClip = async (sellerId: string, clipId: string) => {
  const clip = await getVideoClipInfo(sellerId, clipId);
  return clip && clipSearchResultItemToKesClipVideoInfo(clip);
};

const findProduct = async (sellerId: string, listingId: string) => {
  const snapshot = await storePublicListingQuery(toId(sellerId), toId(listingId)).get();
  return snapshot.exists ? snapshotToDataWithId(snapshot) : undefined;
};

/** Clears a picture that is the product's own, not an uploaded one, so that it changes with the destination. */
const withoutPictureOf = ({ defaultImage, extraImages }: Listing, values: PostLinkValues) =>
  [defaultImage, ...(extraImages ?? [])].includes(values.imageURL) ? { ...values, imageURL: '' } : values;

/** Loads the rule with the form's id into the form. If that fails, closes the page. */
export const useInitializeRovantaPostLinkForUpdate = ({ value: { id }, updateAll }: Form<PostLinkValues>) => {
  const service = useRovantaService();
  const loading = useLoading();
  const leave = useLeaveScreen();
  const [existingPostLink, setExistingPostLink] = useState<PostLink>();

  /**
   * Fills in a selection once it is loaded, unless it no longer exists or the seller has chosen another one meanwhile.
   */
  const select = <Name extends Selection>(name: Name, lookUp: Promise<PostLinkValues[Name]>) =>
    lookUp.then(
      (found) => {
        if (found) updateAll((values) => ({ ...values, [name]: values[name] ?? found }));
        else debug.warn('the destination for %s does not exist', name);
      },
      (failure) => debug.error('failed to find %s: ', name, failure),
    );

  const findOwnProduct = async (sellerId: string, listingId: string) => {
    const product = await findProduct(sellerId, listingId);
    if (product) updateAll((values) => withoutPictureOf(product, values));
    return product;
  };

  const fill = (postLink: PostLink) => {
    setExistingPostLink(postLink);
    updateAll((values) => ({ ...values, ...formValuesOf(postLink) }));
    const target = parseRovantaLinkParams(getRovantaPostLinkActionUrl(postLink));
    if (target?.t === 'clip') select('selectedClip', findClip(target.uid, target.id));
    if (target?.t === 'product') select('selectedProduct', findOwnProduct(target.uid, target.id));
    if (postLink.extPostId === PostLinkPostType.NextPost) return;
    const post = service.getAvailablePostByExtId({ id: postLink.channelId, entityId: postLink.extPostId });
    select(
      'selectedPost',
      post.then(({ data }) => data),
    );
  };

  // biome-ignore lint/correctness/useExhaustiveDependencies: a load for each new client would undo the seller's edits
  useEffect(() => {
    if (!id) return;
    let isOpen = true;
    loading.show();
    service
      .postLinksIdGet({ id })
      .finally(loading.hide)
      .then(fill, async (failure) => {
        debug.error('failed to load the post link %s: ', id, failure);
        if (isOpen)
          await showAlert('Oops! An error occurred while loading the post. Please try again later!');
        if (isOpen) leave();
      });
    return () => {
      isOpen = false;
    };
  }, [id]);
  return { existingPostLink };
};
