import { useContext } from 'react';
import { ModalPresentationContext } from './ModalPresentationContextProvider';

export const useModalPresentationContext = () => useContext(ModalPresentationContext);
