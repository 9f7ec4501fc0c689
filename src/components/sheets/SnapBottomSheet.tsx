import { type Ref, useContext, useImperativeHandle, useLayoutEffect } from 'react';
import { BottomSheetContext, type BottomSheetScope } from './BottomSheetContext';

export type SnapBottomSheetHandle = Pick<BottomSheetScope, 'snapTo'>;

/** Moves the sheet that it is put into. */
export const SnapBottomSheet = ({ to, ref }: { to: number; ref?: Ref<SnapBottomSheetHandle> }) => {
  const snapTo = useContext(BottomSheetContext)?.snapTo;
  // Before it is seen: a sheet that does not open yet can't be dismissed.
  useLayoutEffect(() => snapTo?.(to), [snapTo, to]);
  useImperativeHandle(ref, () => ({ snapTo: (index, whenThere) => snapTo?.(index, whenThere) }), [snapTo]);
  return null;
};
