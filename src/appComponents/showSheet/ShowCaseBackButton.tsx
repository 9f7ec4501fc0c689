import type { ReactNode } from 'react';
import { HeaderBackIcon } from '@/components/header/HeaderBackIcon';
import { Center } from '@/components/layout/Center';
import { useNavBack } from '@/components/navigation/useNavBack';

export const ShowCaseBackButton = ({ children }: { children?: ReactNode }) => (
  <Center.Touchable
    accessibilityRole="button"
    aria-label="Back"
    onPress={useNavBack()}
    style={{ minWidth: 40, minHeight: 40 }}
  >
    {children ?? <HeaderBackIcon fill="black" size={40} />}
  </Center.Touchable>
);
