/**
 * The palette. Status colours are legible on white and on black, so that order rows can use them in both styles.
 * All are plain strings, because animations on the UI thread use them too.
 */
export const Colors = {
  White: '#FFFFFF',
  Black: '#000000',

  Lime: '#E4FF5F',
  ThroughLime: '#E4FF5F66',
  Purple: '#794CF5',
  DarkPurple: '#5B2FD6',
  LightPurple: '#B9A2FF',
  ThroughPurple: '#794CF51A',

  Red: '#E0313F',
  Orange: '#E8590C',
  Orange2: '#F2690D',
  ThroughOrange: '#F2690D1A',
  Green: '#1E8544',
  Tiel: '#12A594',
  Blue: '#2F6FED',
  Magenta: '#D6249F',

  /** From dark to light: texts and dark surfaces first, then muted texts, then lines and fills. */
  Gray1: '#262626',
  Gray2: '#595959',
  Gray7: '#757575',
  Gray12: '#767676',
  Gray3: '#808080',
  Gray11: '#A6A6A6',
  Gray8: '#ADADAD',
  Gray5: '#BFBFBF',
  Gray4: '#C7C7C7',
  Gray9: '#CCCCCC',
  Gray10: '#E2E2E2',
  Gray6: '#E8E8E8',
  DisabledSolid: '#8C8C8C',
  LightTransparent: 'rgba(255, 255, 255, 0.72)',
  LayoutBG: '#F5F5F7',
} as const;
