import { useMemo, useState } from 'react';
import { StyleSheet, TouchableOpacity } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { usePageViewTracking } from '@/services/analytics/usePageViewTracking';
import { usePersistFn } from '@/services/async/usePersistFn';
import { useCurrentUserId } from '@/services/session/useCurrentUserId';
import { ActionMenu } from './ActionMenu';
import { type ActionMenuProps, useActionMenu } from './ActionMenuContext';
import { extendedCommentFromOriginalComment } from './ExtendedComment';
import { ActionMenuCloseIcon } from './icons';

const WiredActionMenu = ({ show, comment, storeSellerId }: ActionMenuProps) => {
  const { rpx, dimens, isMobile } = useResponsiveContext();
  const { top, bottom } = useSafeAreaInsets();
  const { opacity, dismissActionMenu } = useActionMenu();
  const me = useCurrentUserId();
  const isHost = Boolean(me) && me === storeSellerId;
  const extended = useMemo(() => extendedCommentFromOriginalComment(comment, isHost), [comment, isHost]);
  const [isLeaving, setIsLeaving] = useState(false);
  usePageViewTracking(
    (events) => events.commentsActionMenuOpen({ commentType: comment.type }),
    [comment.type],
  );

  const dismiss = usePersistFn(() => {
    setIsLeaving(true);
    dismissActionMenu();
  });

  const space = rpx(15);
  return (
    <ActionMenu
      show={show}
      comment={extended}
      storeSellerId={storeSellerId}
      opacity={opacity}
      onDismiss={dismiss}
      contentStyle={{
        width: isMobile ? dimens.width : Math.min(rpx(375), dimens.width),
        paddingTop: top + space,
        paddingBottom: bottom + space,
      }}
    >
      {!isLeaving && (
        <TouchableOpacity
          accessibilityRole="button"
          aria-label="Close"
          onPress={dismiss}
          style={[styles.close, { width: rpx(54), height: rpx(54), top: top + space, right: space }]}
        >
          <ActionMenuCloseIcon size={rpx(24)} />
        </TouchableOpacity>
      )}
    </ActionMenu>
  );
};
export default WiredActionMenu;

const styles = StyleSheet.create({
  close: { position: 'absolute', alignItems: 'center', justifyContent: 'center' },
});
