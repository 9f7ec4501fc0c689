import { type StyleProp, type TextStyle, View } from 'react-native';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import type { ListDims, ListWeight } from '@/domain/listing/Listing';
import { EditDimsInfo } from './EditDimsInfo';
import { EditWeightInfo } from './EditWeightInfo';

interface ItemSizeWithWeightProps {
  dims?: ListDims;
  dimsUpdate: (dims: ListDims, isPrefill: boolean) => void;
  weight?: ListWeight;
  weightUpdate: (weight: ListWeight, isPrefill: boolean) => void;
  titleStyle?: StyleProp<TextStyle>;
}

/** Fields for the size and weight of an item's package. */
export const ItemSizeWithWeight = ({
  dims,
  dimsUpdate,
  weight,
  weightUpdate,
  titleStyle,
}: ItemSizeWithWeightProps) => {
  const { rpx } = useResponsiveContext();
  return (
    <View style={{ gap: rpx(20) }}>
      <EditDimsInfo value={dims} update={dimsUpdate} titleStyle={titleStyle} />
      <EditWeightInfo value={weight} update={weightUpdate} titleStyle={titleStyle} />
    </View>
  );
};
