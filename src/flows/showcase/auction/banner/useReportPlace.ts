import { useCallback, useEffect, useRef } from 'react';
import { type LayoutChangeEvent, type LayoutRectangle, useWindowDimensions, type View } from 'react-native';

/** Reports the panel's position at rest. `anchor` must not be animated with it: measuring includes transforms. */
export const useReportPlace = (report: ((place: LayoutRectangle) => void) | undefined) => {
  const anchor = useRef<View>(null);
  // Not a state: the panel's width changes with nearly every bid, which needs no render here.
  const lastPanel = useRef<LayoutRectangle>(undefined);
  const measure = useCallback(() => {
    const panel = lastPanel.current;
    if (!report || !panel?.height) return;
    anchor.current?.measureInWindow((x, y) => report({ ...panel, x: x + panel.x, y: y + panel.y }));
  }, [report]);
  const { height } = useWindowDimensions();
  // biome-ignore lint/correctness/useExhaustiveDependencies: the banner moves with the window's lower edge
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
