import type { UpcomingShow } from '@/domain/show/UpcomingShow';
import { AddTimerAction } from './AddTimerAction';
import { DeleteShowAction } from './DeleteShowAction';
import { StreamingAction } from './StreamingAction';

export const UpcomingShowActions = ({ show }: { show: UpcomingShow }) => (
  <>
    <AddTimerAction />
    <StreamingAction show={show} />
    <DeleteShowAction upcomingShowId={show.id} />
  </>
);
