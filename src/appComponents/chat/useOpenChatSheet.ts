import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';
import type { AppSheetName } from '@/components/navigation/AppBottomSheetParams';
import { useRootNavigation } from '@/components/navigation/useRootNavigation';
import { usePersistFn } from '@/services/async/usePersistFn';

/** In design units. */
interface SheetSize {
  /** Of the card on wide layouts. */
  width: number;
  height: number;
  /** On phone layouts; as high as the card unless it says otherwise. */
  sheetHeight?: number;
}

/** Opens one of the chat's dark sheets. Without a size it gets all the room that a sheet can have. */
export const useOpenChatSheet = () => {
  const { rpx } = useResponsiveContext();
  const navigation = useRootNavigation();
  return usePersistFn((initialScreen: AppSheetName, initialParams: object, size?: SheetSize) =>
    navigation.push('_appBottomSheet', {
      initialScreen,
      initialParams,
      userInterfaceStyle: 'dark',
      ...(size && {
        modalWrapperProps: {
          width: rpx(size.width),
          height: rpx(size.height),
          backgroundColor: Colors.Gray1,
        },
        snapPoints: [0, rpx(size.sheetHeight ?? size.height)],
      }),
    }),
  );
};
