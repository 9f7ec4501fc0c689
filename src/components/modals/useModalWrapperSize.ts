import { useContext, useEffect } from 'react';
import { ModalWrapperContext } from './ModalWrapperContext';

/** Sets the height of the enclosing card while the caller is mounted. */
export const useModalWrapperSize = ({ height }: { height: number }) => {
  const card = useContext(ModalWrapperContext);
  useEffect(() => card?.requestHeight(height), [card, height]);
};
