/** The parameter that a page passes on when it redirects to another one: the campaign link that led there. */
export interface ScreenLinkIdParams {
  c?: string;
}

export const ScreenLinkIdParams = {
  pick: (params: ScreenLinkIdParams): ScreenLinkIdParams => ('c' in params ? { c: params.c } : {}),
};
