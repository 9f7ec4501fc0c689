import { createContext, useContext } from 'react';
import { ObservableResourceHolder } from './ObservableResourceHolder';

export const ObservableResourceHolderContext = createContext(new ObservableResourceHolder());

export const useObservableResourceHolder = () => useContext(ObservableResourceHolderContext);
