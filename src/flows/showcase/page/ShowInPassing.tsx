import { CurrentShowProvider } from '@/appComponents/currentShow/CurrentShowProvider';
import { BlackOverlay } from '@/components/playback/BlackOverlay';
import type { CurrentShow } from '@/domain/show/CurrentShow';
import { ShowBackground, ShowPoster } from '@/flows/showcase/room/ShowBackground';

/** What a browser shows of the next show while the row still moves: the room itself opens when it has come. */
export const ShowInPassing = ({ show }: { show: CurrentShow }) => (
  <CurrentShowProvider show={show}>
    <ShowBackground>
      <ShowPoster />
    </ShowBackground>
    <BlackOverlay />
  </CurrentShowProvider>
);
