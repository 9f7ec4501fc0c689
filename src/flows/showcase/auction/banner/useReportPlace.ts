import { useCallback, useEffect, useRef } from 'react';
import { type LayoutChangeEvent, type LayoutRectangle, useWindowDimensions, type View } from 'react-native';

/** Tells where in the window the banner's panel rests. `anchor` must not move with it: a measure includes every shift. */
export const useReportPlace = (report: ((place: LayoutRectangle) => void) | undefined) => {
  const anchor = useRef<View>(null);
  // No state: the panel's width changes with nearly every bid.
  const lastPanel = useRef<LayoutRectangle>(undefined);
  const measure = useCallback(() => {
    const panel = lastPanel.current;
    if (!report || !panel?.height) return;
    anchor.current?.measureInWindow((x, y) => report({ ...panel, x: x + panel.x, y: y + panel.y }));
  }, [report]);
  const { height } = useWindowDimensions();
  // biome-ignore lint/correctness/useExhaustiveDependencies: the banner goes with the window's lower edge
  useEffect(measure, [measure, height]);
  const onPanelLayout = useCallback(
    ({ nativeEvent }: LayoutChangeEvent) => {
      lastPanel.current = nativeEvent.layout;
      measure();
    },
    [measure],
  );
  return { anchor, onPanelLayout };
};
