import { View, type ViewProps, type ViewStyle } from 'react-native';

type VStackProps = ViewProps & Pick<ViewStyle, 'alignItems' | 'justifyContent'>;

export const VStack = ({
  alignItems = 'center',
  justifyContent = 'flex-start',
  style,
  ...view
}: VStackProps) => (
  <View {...view} style={[{ flexDirection: 'column', alignItems, justifyContent }, style]} />
);
