import { type Ref, useContext, useImperativeHandle, useLayoutEffect } from 'react';
import { BottomSheetContext, type BottomSheetScope } from './BottomSheetContext';

export type SnapBottomSheetHandle = Pick<BottomSheetScope, 'snapTo'>;

/** Moves the sheet around it to the snap point `to`. */
export const SnapBottomSheet = ({ to, ref }: { to: number; ref?: Ref<SnapBottomSheetHandle> }) => {
  const snapTo = useContext(BottomSheetContext)?.snapTo;
  // A layout effect, before the first paint: a sheet that hasn't begun to open can't be dismissed.
  useLayoutEffect(() => snapTo?.(to), [snapTo, to]);
  useImperativeHandle(ref, () => ({ snapTo: (index, whenThere) => snapTo?.(index, whenThere) }), [snapTo]);
  return null;
};
