import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef, useState } from 'react';
import { PostLinkStatus } from '@/api/enums/postLinks';
import type { PostLink } from '@/api/models/postLinks';
import { useLoading } from '@/components/actions/useLoading';
import { withConfirmationAsync } from '@/components/modals/withConfirmationAsync';
import { useAppModalNavigation } from '@/components/navigation/useAppModalNavigation';
import { useReportPostLink } from '@/flows/rovanta/rules/useReportPostLink';
import { usePersistFn } from '@/services/async/usePersistFn';
import { onErrorIgnore } from '@/services/errors/onErrorIgnore';
import { showAlert } from '@/services/errors/showAlert';
import { rovantaDebug as debug } from '@/services/postLinks/rovantaDebug';
import { useRovantaService } from '@/services/postLinks/useRovantaService';
import { useCurrentUserId } from '@/services/session/useCurrentUserId';

const UPDATE_FAILED = 'An error occurred while updating the post. Please try again later!';
const DELETE_FAILED = 'An error occurred while deleting the post. Please try again later!';

const newestFirst = (postLinks: PostLink[]) =>
  postLinks
    .filter(({ status }) => status !== PostLinkStatus.Deleted)
    .sort((a, b) => (b.createdAt ?? 0) - (a.createdAt ?? 0));

const askToToggle = (isPublished: boolean) =>
  withConfirmationAsync({
    title: isPublished
      ? 'Are you sure to unpublish this rovanta post? '
      : 'Are you sure to publish this rovanta post?',
    confirmButtonText: 'Confirm',
    confirmButtonStyle: isPublished ? 'destructive' : 'default',
    cancelButtonText: 'Cancel',
  });

const askToDelete = () =>
  withConfirmationAsync({
    title: 'Confirm Delete',
    message:
      'You are going to delete this rovanta post and this action cannot be undone. Are you sure to continue? ',
    confirmButtonText: 'Confirm',
    cancelButtonText: 'Cancel',
  });

/** The seller's rules, reloaded whenever their tab comes to the front, and the actions on a rule. */
export const useRovantaList = () => {
  const userId = useCurrentUserId();
  const service = useRovantaService();
  const navigation = useAppModalNavigation();
  const indicator = useLoading();
  const report = useReportPostLink();
  const [postLinks, setPostLinks] = useState<PostLink[]>();
  const [status, setStatus] = useState<{ loading: boolean; isRefreshing?: boolean; error?: unknown }>({
    loading: true,
  });
  const loads = useRef(0);

  const load = usePersistFn(async (sellerId: string | undefined, isRefreshing?: boolean) => {
    const thisLoad = ++loads.current;
    setStatus({ loading: true, isRefreshing });
    try {
      const response = sellerId ? await service.postLinksGet() : [];
      if (thisLoad !== loads.current) return;
      setPostLinks(newestFirst(response));
      setStatus({ loading: false });
    } catch (error) {
      debug.error('failed to load the post links: ', error);
      if (thisLoad === loads.current) setStatus({ loading: false, error });
    }
  });
  useFocusEffect(useCallback(() => void load(userId), [load, userId]));

  /** Resolves to whether the call has succeeded. */
  const change = async (call: Promise<void>, failureText: string) => {
    indicator.show();
    try {
      await call.finally(indicator.hide);
      return true;
    } catch (failure) {
      debug.error(failureText, failure);
      showAlert(failureText);
      return false;
    }
  };

  const onToggle = usePersistFn(async (postLink: PostLink) => {
    const { id, name } = postLink;
    const isPublished = postLink.status === PostLinkStatus.Published;
    if (!(await askToToggle(isPublished))) return;
    const status = isPublished ? PostLinkStatus.Draft : PostLinkStatus.Published;
    const postLinkCreateUpdateRequest = { ...postLink, status, name: name || '(Unnamed)' };
    if (await change(service.postLinksIdPut({ id, postLinkCreateUpdateRequest }), UPDATE_FAILED))
      setPostLinks((held) => held?.map((one) => (one.id === id ? { ...one, status } : one)));
  });

  /** If the request fails but the rule is gone, this attempt or an earlier one has deleted it. */
  const remove = async (id: string) => {
    try {
      await service.postLinksIdDelete({ id });
    } catch (failure) {
      const left = await service.postLinksGet().catch(onErrorIgnore);
      if (!left || newestFirst(left).some((one) => one.id === id)) throw failure;
    }
  };

  const onDelete = usePersistFn(async (postLink: PostLink) => {
    const { id } = postLink;
    if (!(await askToDelete()) || !(await change(remove(id), DELETE_FAILED))) return;
    setPostLinks((held) => held?.filter((one) => one.id !== id));
    report('rovantaUpdated', postLink);
  });

  const onEdit = usePersistFn(({ id }: PostLink) => navigation.push('editRovanta', { id }));
  return { postLinks, ...status, refresh: () => load(userId, true), onEdit, onToggle, onDelete };
};
