import { act, screen } from '@testing-library/react-native';
import { sleep } from '@/services/async/sleep';

const onLayout = { nativeEvent: { layout: { x: 0, y: 0, width: 360, height: 700 } } };

/** For tests: reports a size to every view, as a real screen would. Some views render their children only then. */
export const layOutPage = () => {
  for (const { type, props } of screen.UNSAFE_root.findAll(({ props }) => props.onLayout))
    if (typeof type === 'string') props.onLayout(onLayout);
};

/** For tests: lets a page load, and lays it out as it grows. */
export const letPageLoad = async () => {
  for (let round = 0; round < 3; round++)
    await act(async () => {
      await sleep(20);
      layOutPage();
    });
};
