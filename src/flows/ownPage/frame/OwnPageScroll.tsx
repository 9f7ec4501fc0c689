import type { PropsWithChildren } from 'react';
import { Platform, ScrollView } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';

/** In design units. */
export const kOwnPagePadding = 16;
export const kOwnPageWidth = 1280;

/** The sections of a first tab, one below the other. */
export const OwnPageScroll = ({ children }: PropsWithChildren) => {
  const { rpx } = useResponsiveContext();
  const { bottom } = useSafeAreaInsets();
  return (
    <ScrollView
      showsVerticalScrollIndicator={Platform.OS === 'web'}
      contentContainerStyle={{
        alignSelf: 'center',
        width: '100%',
        maxWidth: rpx(kOwnPageWidth),
        gap: rpx(20),
        padding: rpx(kOwnPagePadding),
        paddingBottom: rpx(80) + bottom,
      }}
    >
      {children}
    </ScrollView>
  );
};
