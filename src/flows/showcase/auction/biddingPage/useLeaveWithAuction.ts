import { useIsFocused } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import { useShowCaseContext } from '@/appComponents/showSheet/useShowCaseContext';

/** Closes the sheet once there is nothing left to bid on, but not while the winner uses a page on top of this one. */
export const useLeaveWithAuction = (isDisplayable: boolean) => {
  const { actions } = useShowCaseContext();
  const isFocused = useIsFocused();
  const wasDisplayable = useRef(false);
  useEffect(() => {
    if (isDisplayable) wasDisplayable.current = true;
    else if (wasDisplayable.current && isFocused) {
      wasDisplayable.current = false;
      actions.current?.finish();
    }
  }, [isDisplayable, isFocused, actions]);
};
