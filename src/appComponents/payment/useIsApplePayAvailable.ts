import { Platform } from 'react-native';
import { TolvBridge } from '@/services/native/TolvBridge';

const isAvailable = Platform.OS === 'ios' && !!TolvBridge.requestApplePay;

export const useIsApplePayAvailable = () => isAvailable;
