import { useCallback, useEffect, useRef, useState } from 'react';
import { type LayoutChangeEvent, type LayoutRectangle, useWindowDimensions, type View } from 'react-native';

/** Tells where in the window the banner's panel rests. `anchor` must not move with it: a measure includes every shift. */
export const useReportPlace = (report: ((place: LayoutRectangle) => void) | undefined) => {
  const anchor = useRef<View>(null);
  const [panel, setPanel] = useState<LayoutRectangle>();
  const { height } = useWindowDimensions();
  // biome-ignore lint/correctness/useExhaustiveDependencies: the banner goes with the window's lower edge
  useEffect(() => {
    if (!report || !panel?.height) return;
    anchor.current?.measureInWindow((x, y) => report({ ...panel, x: x + panel.x, y: y + panel.y }));
  }, [report, panel, height]);
  const onPanelLayout = useCallback(({ nativeEvent }: LayoutChangeEvent) => setPanel(nativeEvent.layout), []);
  return { anchor, onPanelLayout };
};
