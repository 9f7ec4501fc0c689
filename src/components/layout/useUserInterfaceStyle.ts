import { useContext } from 'react';
import { UserInterfaceStyleContext } from './UserInterfaceIdiomProvider';

export const useUserInterfaceStyle = () => useContext(UserInterfaceStyleContext);
