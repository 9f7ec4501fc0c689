import { useStableRef } from '@/services/observables/useStableRef';

type ContentSize = { width: number; height: number };

type ContentSizeProps = { onContentSizeChange?: (width: number, height: number) => void };

/** Remembers how large a list's content is, to tell whether a new page made it any longer. */
export const useFlatListScrollInfo = () =>
  useStableRef(() => {
    let size: ContentSize = { width: 0, height: 0 };
    const info = {
      takeSnapshot: () => size,
      canTriggerAnotherOnEndReached: (snapshot: ContentSize) => snapshot.height !== size.height,
    };
    const withContentSize = <Props extends ContentSizeProps>(props: Props): Props => ({
      ...props,
      onContentSizeChange: (width: number, height: number) => {
        size = { width, height };
        props.onContentSizeChange?.(width, height);
      },
    });
    return [info, withContentSize] as const;
  });
