import type { InitialState } from '@react-navigation/native';
import { isWeb } from '@/services/environment';

let initialPath: string | undefined;
let heldUrl: string | null = null;
let initialState: InitialState | undefined;

/** The first address of this run that led to a page, with its query. */
export const getInitialPath = () => initialPath;
export const setInitialPath = (path: string) => {
  initialPath = path;
};

/** The link that came to a phone while the sign-in was still due. Null clears it. */
export const getInitialUrl = () => heldUrl;
export const updateInitialUrl = (url: string | null) => {
  heldUrl = url;
};

/** What the first address led to. In a browser the home page opens it over itself, and then clears it. */
export const getInitialState = () => initialState;
export const setInitialState = (state?: InitialState) => {
  initialState = state;
};

/** Whether a linked page is about to open over the home page. */
export const isHomeCoveredSoon = () => (isWeb ? !!initialState?.index : !!heldUrl);
