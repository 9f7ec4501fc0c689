import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useIsMobileLayout } from '@/components/layout/useIsMobileLayout';
import { useUserInterfaceStyle } from '@/components/layout/useUserInterfaceStyle';
import { Colors } from '@/components/look/Colors';
import { FontFamily } from '@/components/look/FontFamily';

/** The look of action sheets on platforms that have no native ones. */
export const useActionSheetLook = () => {
  const { bottom } = useSafeAreaInsets();
  const isMobile = useIsMobileLayout();
  const userInterfaceStyle = useUserInterfaceStyle();
  const isDark = userInterfaceStyle === 'dark';
  return {
    userInterfaceStyle,
    containerStyle: {
      ...(isMobile ? looks.sheet : looks.card),
      paddingBottom: bottom,
      backgroundColor: isDark ? '#262626' : '#fff',
    },
    textStyle: { ...looks.button, color: isDark ? Colors.White : Colors.Black },
    titleTextStyle: { ...looks.title, color: isDark ? Colors.White : Colors.Black },
    messageTextStyle: { ...looks.message, color: isDark ? Colors.Gray11 : Colors.Gray2 },
    destructiveColor: isDark ? '#FF6B74' : Colors.Red,
    showSeparators: true,
    separatorStyle: { backgroundColor: isDark ? 'rgba(255, 255, 255, 0.1)' : 'rgba(0, 0, 0, 0.08)' },
  };
};

const looks = StyleSheet.create({
  sheet: { borderTopLeftRadius: 16, borderTopRightRadius: 16 },
  card: { width: 400, alignSelf: 'center', marginBottom: 24, borderRadius: 16 },
  button: { flex: 1, textAlign: 'center', fontFamily: FontFamily.SemiBold, fontSize: 15 },
  title: { alignSelf: 'center', fontFamily: FontFamily.Bold, fontSize: 16 },
  message: {
    alignSelf: 'center',
    textAlign: 'center',
    fontFamily: FontFamily.Normal,
    fontSize: 13,
    marginTop: 6,
  },
});
