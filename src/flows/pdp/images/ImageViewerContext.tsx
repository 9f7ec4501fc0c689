import { createContext, type PropsWithChildren, useMemo } from 'react';
import { BehaviorSubject } from 'rxjs';
import { useBehaviorSubject } from '@/services/observables/useBehaviorSubject';
import { useStableRef } from '@/services/observables/useStableRef';
import { ImageViewer } from './ImageViewer';

export interface ImageViewerRequest {
  imageUrls: string[];
  /** The index of the picture to start with. */
  index?: number;
}

type Requests = BehaviorSubject<ImageViewerRequest | undefined>;

export const ImageViewerContext = createContext<{ request$: Requests } | undefined>(undefined);

const WiredImageViewer = ({ request$ }: { request$: Requests }) => {
  const [request, setRequest] = useBehaviorSubject(request$);
  const { imageUrls = [], index } = request ?? {};
  return (
    <ImageViewer
      images={imageUrls}
      index={index}
      show={imageUrls.length > 0}
      onDismiss={() => setRequest(undefined)}
    />
  );
};

/** Lets any screen open pictures in a viewer that covers the whole app. */
export const ImageViewerContextProvider = ({ children }: PropsWithChildren) => {
  const request$ = useStableRef(
    (): Requests => new BehaviorSubject<ImageViewerRequest | undefined>(undefined),
  );
  return (
    <ImageViewerContext value={useMemo(() => ({ request$ }), [request$])}>
      <WiredImageViewer request$={request$} />
      {children}
    </ImageViewerContext>
  );
};
