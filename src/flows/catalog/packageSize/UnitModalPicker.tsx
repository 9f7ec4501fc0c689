import { useState } from 'react';
import { Modal, Pressable, StyleSheet, TouchableOpacity, View } from 'react-native';
import Animated, { FadeIn } from 'react-native-reanimated';
import { SelectList } from '@/components/forms/SelectList';
import { CloseIcon } from '@/components/icons/CloseIcon';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';
import { Typography } from '@/components/look/Typography';
import { useOnBack } from '@/components/navigation/useOnBack';

export interface UnitModalPickerProps {
  items: { label: string; value: string }[];
  value: string;
  update: (value: string) => void;
}

const dimming = FadeIn.delay(50).duration(50);

export const UnitModalPicker = ({ items, value, update }: UnitModalPickerProps) => {
  const { rpx } = useResponsiveContext();
  const [isOpen, setIsOpen] = useState(false);
  const close = () => setIsOpen(false);
  useOnBack(close, isOpen);
  return (
    <>
      <TouchableOpacity accessibilityRole="button" hitSlop={10} onPress={() => setIsOpen(true)}>
        <Typography.Text color={Colors.Gray2}>{`Unit ${value}`}</Typography.Text>
      </TouchableOpacity>
      <Modal transparent animationType="slide" visible={isOpen} onRequestClose={close}>
        <Animated.View entering={dimming} style={styles.dim}>
          <Pressable aria-label="Close" onPress={close} style={styles.half} />
        </Animated.View>
        <View style={[styles.sheet, { borderTopLeftRadius: rpx(16), borderTopRightRadius: rpx(16) }]}>
          <TouchableOpacity
            accessibilityRole="button"
            aria-label="Close"
            hitSlop={10}
            onPress={close}
            style={[styles.close, { margin: rpx(12), padding: rpx(7), borderRadius: rpx(15) }]}
          >
            <CloseIcon size={15} fill={Colors.White} />
          </TouchableOpacity>
          <SelectList
            items={items}
            selected={items.find((item) => item.value === value)}
            keyExtractor={(item) => item.value}
            renderItem={({ item }) => (
              <Typography.Text bold size={14}>
                {item.label}
              </Typography.Text>
            )}
            onSelect={(item) => {
              update(item.value);
              close();
            }}
          />
        </View>
      </Modal>
    </>
  );
};

const styles = StyleSheet.create({
  half: { flex: 1 },
  dim: { flex: 1, backgroundColor: 'rgba(0, 0, 0, 0.5)' },
  sheet: { flex: 1, overflow: 'hidden', backgroundColor: Colors.White },
  close: { alignSelf: 'flex-end', backgroundColor: Colors.Gray8 },
});
