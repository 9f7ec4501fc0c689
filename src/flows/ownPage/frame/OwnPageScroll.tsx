import type { PropsWithChildren } from 'react';
import { Platform, ScrollView } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';

/** Both in design units, for `rpx`. */
export const kOwnPagePadding = 16;
export const kOwnPageWidth = 1280;

/** The scroll view with the sections on the first tab of the user's own page. */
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
