import { View, type ViewProps, type ViewStyle } from 'react-native';

type HStackProps = ViewProps & Pick<ViewStyle, 'alignItems' | 'justifyContent'>;

export const HStack = ({
  alignItems = 'center',
  justifyContent = 'space-between',
  style,
  ...view
}: HStackProps) => <View {...view} style={[{ flexDirection: 'row', alignItems, justifyContent }, style]} />;
