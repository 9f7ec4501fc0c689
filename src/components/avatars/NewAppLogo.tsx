import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import Svg, { Circle, Path } from 'react-native-svg';
import { useIsDarkMode } from '@/components/layout/useIsDarkMode';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { kPredefinedNewAppLogoThemes, type NewAppLogoTheme } from './kPredefinedNewAppLogoThemes';
import { newAppLogoSizeByHeight } from './newAppLogoSizeByHeight';

interface NewAppLogoProps {
  height?: number;
  theme?: NewAppLogoTheme;
  style?: StyleProp<ViewStyle>;
}

const straightLetters =
  'M5 4H58V18L23 64H58L53 78H0V64L35 18H0ZM76 45H124.5L125 50V55H76ZM140 22H185V36L158 64H185L180 78H135V64L162 36H135ZM268 22H313V36L286 64H313L308 78H263V64L290 36H263ZM415 22H429V78H415ZM465 45H513.5L514 50V55H465ZM566 4H580V78H566ZM634 22H648V78H634ZM665 22H710V36L683 64H710L705 78H660V64L687 36H660Z';
const roundLetters =
  'M113.5 62.9A21 21 0 1 1 118 50M203 50a21 21 0 1 0 42 0a21 21 0 1 0 -42 0ZM422 50A21 21 0 0 1 448 29.6M502.5 62.9A21 21 0 1 1 507 50M531 50a21 21 0 1 0 42 0a21 21 0 1 0 -42 0ZM599 50a21 21 0 1 0 42 0a21 21 0 1 0 -42 0Z';
const bolt =
  'M369.8 14.02A1.9 1.9 0 0 0 366.3 12.88L346.3 44.26A1.9 1.9 0 0 0 347.9 47.18L359.5 47.18L358.2 67.98A1.9 1.9 0 0 0 361.7 69.12L381.7 37.74A1.9 1.9 0 0 0 380.1 34.82L368.5 34.82Z';
const poweredBy =
  'M486 104.5V89.5H490.6a4.4 4.4 0 0 1 0 8.8H486M508.5 89.5a7.5 7.5 0 0 1 0 15a7.5 7.5 0 0 1 0 -15ZM522 89.5L526.5 104.5L531 91L535.5 104.5L540 89.5M554.5 89.5H546.5V104.5H554.5M546.5 96.9H553.5M561 104.5V89.5H565.6a4.4 4.4 0 0 1 0 8.8H561M566 98.3L570.5 104.5M585 89.5H577V104.5H585M577 96.9H584M591.5 89.5H596a7.5 7.5 0 0 1 0 15H591.5ZM620.5 96.9H625.3a3.7 3.7 0 0 0 0 -7.4H620.5V104.5H625.9a3.8 3.8 0 0 0 0 -7.6M636.5 89.5L642.5 97.5L648.5 89.5M642.5 97.5V104.5';
const kvr =
  'M661.5 89.5V104.5M671.5 89.5L661.5 98.5M665.1 95.5L671.5 104.5M678 89.5L684.5 104.5L691 89.5M697.5 104.5V89.5H702.1a4.4 4.4 0 0 1 0 8.8H697.5M702.5 98.3L707 104.5';

/** The app's name as a logo, with a bolt in place of the middle letter. */
export const NewAppLogo = ({ height, theme, style }: NewAppLogoProps) => {
  const { rpx } = useResponsiveContext();
  const isDarkMode = useIsDarkMode();
  const colors = kPredefinedNewAppLogoThemes[theme ?? (isDarkMode ? 'darkDefault' : 'lightDefault')];
  return (
    <Svg
      {...newAppLogoSizeByHeight(height ?? rpx(28))}
      viewBox="0 0 710 107"
      fill="none"
      accessibilityLabel="Zezozoredaz"
      style={[styles.logo, style]}
    >
      <Path d={straightLetters} fill={colors.fill} />
      <Path d={roundLetters} stroke={colors.fill} strokeWidth={14} />
      <Circle cx={364} cy={41} r={41} fill={colors.circleFill} />
      <Path d={bolt} fill={colors.lightingBoltFill} />
      <Path d={poweredBy} stroke={colors.poweredByPrefixFill} strokeWidth={3} />
      <Path d={kvr} stroke={colors.poweredByFill} strokeWidth={4.2} />
    </Svg>
  );
};

// In a parent that is too narrow, the logo shrinks instead of being cut off.
const styles = StyleSheet.create({ logo: { maxWidth: '100%' } });
