import type { StyleProp, TextStyle } from 'react-native';
import { View } from 'react-native';
import { BoolSelectorCell } from '@/components/cells/BoolSelectorCell';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';
import { Typography } from '@/components/look/Typography';
import { SectionHeading } from './SectionHeading';

interface PracticeModeProps {
  value: boolean;
  update: (value: boolean) => void;
  labelStyle?: StyleProp<TextStyle>;
}

/** Switch for practice mode, in which only people with the direct link can join the show. */
export const PracticeMode = ({ value, update, labelStyle }: PracticeModeProps) => {
  const { rpx } = useResponsiveContext();
  return (
    <View>
      <SectionHeading title="Visibility" style={labelStyle} />
      <BoolSelectorCell title="Practice Mode" value={value} onChange={update} />
      {value && (
        <Typography.Text
          align="center"
          size={rpx(12)}
          lineHeight={rpx(18)}
          color={Colors.Gray7}
          mt={rpx(10)}
          marginHorizontal={rpx(12)}
        >
          With Practice Mode, only people with direct link can join your live show.
        </Typography.Text>
      )}
    </View>
  );
};
