import { CurrentShowProvider } from '@/appComponents/currentShow/CurrentShowProvider';
import { BlackOverlay } from '@/components/playback/BlackOverlay';
import type { CurrentShow } from '@/domain/show/CurrentShow';
import { ShowBackground, ShowPoster } from '@/flows/showcase/room/ShowBackground';

/** In browsers, the picture of a show beside the current one while the row moves. Its room opens once it is current. */
export const ShowInPassing = ({ show }: { show: CurrentShow }) => (
  <CurrentShowProvider show={show}>
    <ShowBackground>
      <ShowPoster />
    </ShowBackground>
    <BlackOverlay />
  </CurrentShowProvider>
);
