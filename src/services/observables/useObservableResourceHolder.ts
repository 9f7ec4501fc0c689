import { createContext, useContext } from 'react';
import { ObservableResourceHolder } from './ObservableResourceHolder';

export const appWideHolder = new ObservableResourceHolder();
export const ObservableResourceHolderContext = createContext(appWideHolder);

export const useObservableResourceHolder = () => useContext(ObservableResourceHolderContext);
