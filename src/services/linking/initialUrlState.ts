import type { InitialState } from '@react-navigation/native';
import { isWeb } from '@/services/environment';

let initialPath: string | undefined;
let heldUrl: string | null = null;
let initialState: InitialState | undefined;

/** The path and query of the first URL that opened a page since the app's start. */
export const getInitialPath = () => initialPath;
export const setInitialPath = (path: string) => {
  initialPath = path;
};

/** The last link that reached the phone app while the user still had to sign in. It is opened after the sign-in. */
export const getInitialUrl = () => heldUrl;
export const updateInitialUrl = (url: string | null) => {
  heldUrl = url;
};

/** The navigation state of the first URL. In a browser the home page opens that page over itself, then clears this. */
export const getInitialState = () => initialState;
export const setInitialState = (state?: InitialState) => {
  initialState = state;
};

/** Whether a linked page is about to open over the home page. */
export const isHomeCoveredSoon = () => (isWeb ? !!initialState?.index : !!heldUrl);
