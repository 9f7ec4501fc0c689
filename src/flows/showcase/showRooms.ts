// One lazy piece: the web build loads with the app whatever two of them import.
export { EmbeddedShowRoom } from '@/flows/showcase/room/EmbeddedShowRoom';
export { default as ShowCasePageContent } from './page/ShowCasePageContent';
