import { createContext, type ReactNode, useMemo } from 'react';
import { Dimensions, useWindowDimensions } from 'react-native';
import { isPhone, isPhoneLayout, isTablet } from './layoutRules';

interface ScaleOptions {
  /** Rounds to whole points, as needed for the size of a picture to load. */
  round?: boolean;
  /** Only for `spx`, which also scales with the window's height. `rpx` never does. */
  ignoreHeight?: boolean;
}
/** Converts design units to screen points. */
export type Rpx = (units: number, options?: ScaleOptions) => number;

export interface ResponsiveScope {
  rpx: Rpx;
  dimens: { width: number; height: number };
  isMobile: boolean;
  isTablet: boolean;
  isMobilePhone: boolean;
}

/** Width of the phone for which the screens are designed. */
const DESIGN_WIDTH = 375;
/** Upper limit on larger phones and small windows, where texts would otherwise get too large. */
const LARGEST_PHONE_SCALE = 1.15;
/** Wide windows are viewed from farther away, so everything is a little larger. */
const HIGH_DPI_SCALE = 1.1;

const responsiveScope = (width: number, height: number, highDPI: boolean): ResponsiveScope => {
  const window = { width, height };
  const isMobile = isPhoneLayout(window);
  const scale = isMobile ? Math.min(width / DESIGN_WIDTH, LARGEST_PHONE_SCALE) : highDPI ? HIGH_DPI_SCALE : 1;
  return {
    rpx: (units, options) => (options?.round ? Math.round(units * scale) : units * scale),
    dimens: window,
    isMobile,
    isTablet: isTablet(window),
    isMobilePhone: isPhone(window),
  };
};

const atStart = Dimensions.get('window');
export const ResponsiveContext = createContext(responsiveScope(atStart.width, atStart.height, true));

export const ResponsiveContextProvider = ({
  highDPI = true,
  children,
}: {
  highDPI?: boolean;
  children?: ReactNode;
}) => {
  const { width, height } = useWindowDimensions();
  const scope = useMemo(() => responsiveScope(width, height, highDPI), [width, height, highDPI]);
  return <ResponsiveContext.Provider value={scope}>{children}</ResponsiveContext.Provider>;
};
