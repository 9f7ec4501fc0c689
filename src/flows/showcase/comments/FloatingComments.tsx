import { StyleSheet } from 'react-native';
import { useCurrentShow } from '@/appComponents/currentShow/useCurrentShow';
import { showInfo } from '@/domain/show/showInfo';
import { WiredCommentInput } from '@/flows/showcase/commentInput/WiredCommentInput';
import { useFloatingControlsLayout } from '@/flows/showcase/context/useFloatingControlsLayout';
import { CommentSection } from './CommentSection';

const WIDE_COLUMN = 350;

/** The talk over the lower left of the video. Replays can be read only. */
export const FloatingComments = () => {
  const show = useCurrentShow();
  const { edgePadding, isShowRightSection, logo } = useFloatingControlsLayout();
  const { left, right, bottom } = edgePadding;
  const canTalk = showInfo(show).showComment && show.type !== 'replay';
  return (
    <CommentSection
      style={[styles.place, { left, bottom }, isShowRightSection ? { width: WIDE_COLUMN } : { right }]}
      bottomAction={canTalk && <WiredCommentInput />}
      logo={logo}
    />
  );
};

const styles = StyleSheet.create({ place: { position: 'absolute' } });
