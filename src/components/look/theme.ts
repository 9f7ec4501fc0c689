import { Colors } from './Colors';

export interface Theme {
  colors: {
    primaryLightColor: string;
    primaryDarkColor: string;
  };
}

export const theme: Theme = {
  colors: { primaryLightColor: Colors.Lime, primaryDarkColor: Colors.Purple },
};
