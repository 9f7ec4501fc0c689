import { useShowCaseActionScreensNavigation } from '@/appComponents/showSheet/useShowCaseActionScreensNavigation';
import { drawIcon } from '@/components/icons/drawIcon';
import { LinePath } from '@/components/icons/LinePath';
import { UtilCell } from '@/components/listings/UtilCell';
import { useTheme } from '@/components/look/useTheme';
import { useCurrentTipJar } from './useCurrentTipJar';
import { WiredTippingButton } from './WiredTippingButton';

const AddTipJarIcon = drawIcon({
  grid: [32, 32],
  size: [36, 36],
  shapes: (color) => (
    <LinePath
      d="M10 4h12v4H10ZM11 8c-3 1.5-4.5 3.5-4.5 6.5V24a4 4 0 0 0 4 4h11a4 4 0 0 0 4-4v-9.5C25.5 11.5 24 9.5 21 8M16 14.5v8M12 18.5h8"
      color={color}
      width={2}
    />
  ),
});

/** Lets the host add a tip jar. Once the show has one, displays that one instead. */
export const WiredTipJarCatalogButton = ({ size }: { size: number }) => {
  const navigation = useShowCaseActionScreensNavigation();
  const { primaryDarkColor } = useTheme().colors;
  if (useCurrentTipJar()) return <WiredTippingButton size={size} />;
  return (
    <UtilCell
      size={size}
      title="Add TipJar"
      content={<AddTipJarIcon fill={primaryDarkColor} />}
      onPress={() => navigation.push('_tipJarCreate')}
    />
  );
};
