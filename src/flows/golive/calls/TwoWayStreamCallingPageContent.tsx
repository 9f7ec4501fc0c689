import { RandomCallMode } from './RandomCallMode';
import { SingleUserMode } from './SingleUserMode';
import type { TwoWayStreamCallingParams } from './TwoWayStreamCallingParams';

/** The page on which the host calls a viewer to join the show on video. */
const TwoWayStreamCallingPageContent = (call: TwoWayStreamCallingParams) =>
  call.type === 'single' ? <SingleUserMode user={call.user} /> : <RandomCallMode users={call.users} />;
export default TwoWayStreamCallingPageContent;
