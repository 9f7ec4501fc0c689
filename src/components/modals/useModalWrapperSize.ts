import { useContext, useEffect } from 'react';
import { ModalWrapperContext } from './ModalWrapperContext';

/** Gives the enclosing card this height for as long as the caller is shown. */
export const useModalWrapperSize = ({ height }: { height: number }) => {
  const card = useContext(ModalWrapperContext);
  useEffect(() => card?.requestHeight(height), [card, height]);
};
