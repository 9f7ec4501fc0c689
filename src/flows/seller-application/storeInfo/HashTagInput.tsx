import { useState } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { Input } from '@/components/forms/Input';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';
import { Typography } from '@/components/look/Typography';
import { withConfirmation } from '@/components/modals/withConfirmation';

export const HashTagInput = ({ tags, setTags }: { tags: string[]; setTags: (tags: string[]) => void }) => {
  const { rpx } = useResponsiveContext();
  const [text, setText] = useState('');
  const without = (tag: string) => tags.filter((other) => other !== tag);
  const add = () => {
    const tag = text.startsWith('#') ? text : `#${text}`;
    if (tag !== '#') setTags([...without(tag), tag]);
    setText('');
  };
  const remove = (tag: string) =>
    withConfirmation(() => setTags(without(tag)), { message: 'Delete this tag', action: 'Delete' });
  return (
    <View style={[styles.row, { gap: rpx(8) }]}>
      {tags.map((tag) => (
        <TouchableOpacity
          key={tag}
          role="button"
          onPress={() => remove(tag)}
          style={{ padding: rpx(8), borderRadius: rpx(16), backgroundColor: Colors.Gray6 }}
        >
          <Typography.Label>{tag}</Typography.Label>
        </TouchableOpacity>
      ))}
      <Input
        placeholder="#add"
        autoCapitalize="none"
        value={text}
        onChangeText={setText}
        onSubmitEditing={add}
        onBlur={add}
      />
    </View>
  );
};

const styles = StyleSheet.create({ row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center' } });
