/*
 * Header options for a coupon's detail screen: a blank title and, on the left, a round white back
 * button whose shadow sets it off from the picture below.
 */
import Svg, { Path } from 'react-native-svg';
import { ShowCaseBackButton } from '@/appComponents/showSheet/ShowCaseBackButton';
import { Center } from '@/components/layout/Center';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';

/**
 * The radius is half the side, 12 of 24, which makes the box a circle. All sizes go through `rpx`,
 * so the arrow keeps its proportion to it.
 */
const BackButton = () => {
  const { rpx } = useResponsiveContext();
  return (
    <ShowCaseBackButton>
      <Center
        style={{
          width: rpx(24),
          height: rpx(24),
          borderRadius: rpx(12),
          backgroundColor: 'white',
          boxShadow: '0px 5px 15px #00000026',
        }}
      >
        <Svg width={rpx(12)} height={rpx(12)} viewBox="0 0 12 12" fill="none">
          <Path
            d="M7.5 2.5L4 6l3.5 3.5"
            stroke="black"
            strokeWidth={1.5}
            strokeLinecap="round"
            strokeLinejoin="round"
          />
        </Svg>
      </Center>
    </ShowCaseBackButton>
  );
};

/** A transparent header that overlaps the coupon's picture. */
export const detailScreenOptions = {
  title: ' ',
  headerTransparent: true,
  // Returns an element instead of calling `BackButton` directly, because that uses a hook and must
  // be rendered as a component.
  headerLeft: () => <BackButton />,
};
