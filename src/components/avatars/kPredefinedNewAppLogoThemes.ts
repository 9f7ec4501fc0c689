const lightDefault = {
  /** The letters. */
  fill: 'black',
  circleFill: '#CCFF00',
  lightingBoltFill: 'black',
  /** "POWERED BY" under the letters; `poweredByFill` is for the name after it. */
  poweredByPrefixFill: 'black',
  poweredByFill: 'black',
};
const darkDefault = {
  ...lightDefault,
  fill: 'white',
  poweredByPrefixFill: 'white',
  poweredByFill: 'white',
};

export const kPredefinedNewAppLogoThemes = {
  lightDefault,
  lightFashion: { ...lightDefault, circleFill: '#6633FF', lightingBoltFill: 'white' },
  lightMono: { ...lightDefault, circleFill: 'black', lightingBoltFill: 'white' },
  lightGreen: lightDefault,
  darkDefault,
  darkFashion: { ...darkDefault, circleFill: '#6633FF', lightingBoltFill: 'white' },
  darkMono: { ...darkDefault, circleFill: 'white' },
  darkGreen: {
    ...darkDefault,
    fill: '#CCFF00',
    poweredByPrefixFill: '#CCFF00',
    poweredByFill: '#CCFF00',
  },
};
export type NewAppLogoTheme = keyof typeof kPredefinedNewAppLogoThemes;
