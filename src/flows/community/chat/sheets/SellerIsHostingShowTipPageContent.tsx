import { useAppContext } from '@/appComponents/AppContext';
import { useNavigateToChat } from '@/appComponents/chat/useNavigateToChat';
import { useLeaveThen } from '@/components/navigation/useLeaveThen';
import { useRootNavigation } from '@/components/navigation/useRootNavigation';
import { nicknameWithInitial } from '@/domain/profile/nicknameWithInitial';
import { DecodedSpecialUrlCode } from '@/domain/SpecialUrlCode';
import { sleep } from '@/services/async/sleep';
import { useBehaviorSubject } from '@/services/observables/useBehaviorSubject';
import { useUserProfile } from '@/services/session/useUserProfile';
import { SheetPageContent } from './SheetPageContent';
import { TipContent } from './TipContent';

/** Minimum delay before the room opens, in milliseconds, so that the sheet is seen closing first. */
const PAUSE = 500;

interface SellerIsHostingShowTipParams {
  sellerId: string;
  /** The url code of the show. */
  liveshow: string;
  /** Called instead of opening the room's page. */
  onLeaveMessage?: (sellerId: string) => void;
}

/** Shown before the chat room opens if the seller is live. */
const SellerIsHostingShowTipPageContent = ({
  sellerId,
  liveshow,
  onLeaveMessage,
}: SellerIsHostingShowTipParams) => {
  const navigation = useRootNavigation();
  const navigateToChat = useNavigateToChat();
  const leaveThen = useLeaveThen();
  const profile = useUserProfile(sellerId, null);
  const [show] = useBehaviorSubject(useAppContext().currentShow$);
  const watched = show?.type === 'liveShow' ? show.liveStream : undefined;
  const isWatching =
    watched?.id === DecodedSpecialUrlCode.decodeLiveShow(liveshow).liveShowId ||
    watched?.primary?.userId === sellerId;

  const leaveMessage = () => {
    const pause = sleep(PAUSE);
    leaveThen(() => pause.then(() => (onLeaveMessage ?? navigateToChat)(sellerId)));
  };
  const join = () => navigation.replace('showcase', { urlCode: liveshow });
  const host = profile ? nicknameWithInitial(profile, { noStoreFrontName: true }) : '';
  const tip = `${host} is currently hosting a show, tap below to go join the show or leave a message. Host will get back to you as soon as possible`;

  return (
    <SheetPageContent
      bottomSeparator
      actions={[
        { title: 'Leave a message', theme: 'grey', onPress: leaveMessage },
        { title: 'Join live show', hidden: isWatching, onPress: join },
      ]}
    >
      <TipContent profile={profile} showType="liveShow">
        {tip}
      </TipContent>
    </SheetPageContent>
  );
};
export default SellerIsHostingShowTipPageContent;
