import { RandomCallMode } from './RandomCallMode';
import { SingleUserMode } from './SingleUserMode';
import type { TwoWayStreamCallingParams } from './TwoWayStreamCallingParams';

/** The host calls a viewer into the show. */
const TwoWayStreamCallingPageContent = (call: TwoWayStreamCallingParams) =>
  call.type === 'single' ? <SingleUserMode user={call.user} /> : <RandomCallMode users={call.users} />;
export default TwoWayStreamCallingPageContent;
