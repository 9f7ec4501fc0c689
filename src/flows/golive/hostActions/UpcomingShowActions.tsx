import type { UpcomingShow } from '@/domain/show/UpcomingShow';
import { AddGiveawayAction } from './AddGiveawayAction';
import { AddTimerAction } from './AddTimerAction';
import { DeleteShowAction } from './DeleteShowAction';
import { StreamingAction } from './StreamingAction';

export const UpcomingShowActions = ({ show }: { show: UpcomingShow }) => (
  <>
    <AddTimerAction />
    <AddGiveawayAction />
    <StreamingAction show={show} />
    <DeleteShowAction upcomingShowId={show.id} />
  </>
);
