import { randomUUID } from 'expo-crypto';
import { use } from 'react';
import { useCurrentShowAsLiveStreamDangerously } from '@/appComponents/currentShow/dangerousShowHooks';
import { useCurrentShow } from '@/appComponents/currentShow/useCurrentShow';
import { useShowCaseActionScreensNavigation } from '@/appComponents/showSheet/useShowCaseActionScreensNavigation';
import { Colors } from '@/components/look/Colors';
import { shuffle } from '@/domain/basics/shuffle';
import { recordToViewerWithId, type TwoWayStreamRecord } from '@/domain/show/TwoWayStreamRecord';
import { useFinishPurchaseFlow } from '@/flows/purchase/useFinishPurchaseFlow';
import { ActionMenuContext } from '@/flows/showcase/commentMenu/ActionMenuContext';
import { ActionItem } from './ActionItem';
import { CallIcon } from './icons';

export const CallHistoryAction = () => {
  const show = useCurrentShow();
  const { id: liveStreamId, primary, secondary } = useCurrentShowAsLiveStreamDangerously();
  const navigation = useShowCaseActionScreensNavigation();
  const finish = useFinishPurchaseFlow();
  const menu = use(ActionMenuContext);

  /** The menu needs a comment, so it gets an empty one, written by the called viewer. */
  const openMenu = (record: TwoWayStreamRecord) => {
    const profile = recordToViewerWithId(record);
    finish();
    menu?.showActionMenu({
      show,
      comment: {
        id: randomUUID(),
        type: 'comment',
        userId: profile.id,
        profile,
        content: '',
        visibility: 'all',
        createdAt: record.createdAt,
      },
      storeSellerId: primary.userId,
      storeName: primary.profile.storeFrontName,
    });
  };
  const open = () =>
    navigation.push('_callHistory', {
      liveStreamId,
      onSubmit: (record) =>
        navigation.push('_twoWayStreamCallingPage', { type: 'single', user: recordToViewerWithId(record) }),
      onSelectRandomViewer: (records) =>
        navigation.push('_twoWayStreamCallingPage', {
          type: 'randomCall',
          users: shuffle(records.map(recordToViewerWithId)),
        }),
      onAvatar: openMenu,
    });
  const isInCall = Boolean(secondary?.device);
  return (
    <ActionItem
      title="Call History"
      destructive={isInCall}
      icon={<CallIcon fill={isInCall ? Colors.Red : Colors.Purple} />}
      onPress={open}
    />
  );
};
