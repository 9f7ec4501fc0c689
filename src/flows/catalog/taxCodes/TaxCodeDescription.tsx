import { View } from 'react-native';
import { Colors } from '@/components/look/Colors';
import { Typography } from '@/components/look/Typography';
import type { TaxCodeInfo } from './taxCodes';

export const TaxCodeDescription = ({ code, info }: { code: string; info?: TaxCodeInfo }) =>
  info?.description && (
    <View>
      <Typography.Label>{`${code} is ${info.description}`}</Typography.Label>
      {info.extraDescription && (
        <Typography.Label size={11} color={Colors.Gray7}>
          {info.extraDescription}
        </Typography.Label>
      )}
    </View>
  );
