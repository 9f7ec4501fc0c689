import { useState } from 'react';
import { View } from 'react-native';
import Animated, { css } from 'react-native-reanimated';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { ErrorText } from './ErrorText';

/** Makes room for its message smoothly, so that the fields below don't jump. */
export const FieldMessage = ({ id, message }: { id?: string; message?: string }) => {
  const { rpx } = useResponsiveContext();
  const [height, setHeight] = useState(0);
  const [lastMessage, setLastMessage] = useState(message);
  if (message && message !== lastMessage) setLastMessage(message);
  return (
    <Animated.View style={[styles.room, { height: message ? height : 0, opacity: message ? 1 : 0 }]}>
      <View
        onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
        style={[styles.text, { paddingTop: rpx(4), paddingHorizontal: rpx(2) }]}
      >
        {lastMessage && (
          <ErrorText id={id} aria-hidden={!message}>
            {lastMessage}
          </ErrorText>
        )}
      </View>
    </Animated.View>
  );
};

const styles = css.create({
  room: {
    overflow: 'hidden',
    transitionProperty: ['height', 'opacity'],
    transitionDuration: 160,
    transitionTimingFunction: 'ease-out',
  },
  text: { position: 'absolute', top: 0, left: 0, right: 0 },
});
