import { View, type ViewProps, type ViewStyle } from 'react-native';

const mask = { WebkitMaskImage: 'linear-gradient(to bottom, transparent, black 20%)' } as ViewStyle;

export const FadeTop = ({ style, children }: ViewProps) => <View style={[style, mask]}>{children}</View>;
