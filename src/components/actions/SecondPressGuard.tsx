import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

interface SecondPressGuardProps {
  /** In ms. Half a second is enough where a press costs nothing and can be undone. */
  duration?: number;
}

/**
 * Lies over what has just come, and takes the second press that was meant for what stood there before. With another
 * key it begins anew. The keyboard passes it.
 */
export const SecondPressGuard = ({ duration = 1000 }: SecondPressGuardProps) => {
  const [isOver, setIsOver] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setIsOver(true), duration);
    return () => clearTimeout(timer);
  }, [duration]);
  // Phones leave out a view that draws nothing, unless told otherwise.
  return !isOver && <View collapsable={false} style={StyleSheet.absoluteFill} />;
};
