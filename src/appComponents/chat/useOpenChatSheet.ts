import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';
import type { AppSheetName } from '@/components/navigation/AppBottomSheetParams';
import { useRootNavigation } from '@/components/navigation/useRootNavigation';
import { usePersistFn } from '@/services/async/usePersistFn';

/** The sheet's size in design units, which `rpx` converts. */
interface SheetSize {
  /** The width on wide layouts, where the sheet is a card. */
  width: number;
  height: number;
  /** The height on phone layouts; `height` by default. */
  sheetHeight?: number;
}

/** Returns a function that opens one of the chat's dark sheets; without `size`, in the default size. */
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
