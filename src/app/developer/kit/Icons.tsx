import { ScrollView, StyleSheet, View } from 'react-native';
import { ArrowDownIcon } from '@/components/icons/ArrowDownIcon';
import { CheckmarkIcon } from '@/components/icons/CheckmarkIcon';
import { ChevronRightIcon } from '@/components/icons/ChevronRightIcon';
import { ClearIcon } from '@/components/icons/ClearIcon';
import { CloseCircleIcon } from '@/components/icons/CloseCircleIcon';
import { CloseIcon } from '@/components/icons/CloseIcon';
import { EditIcon } from '@/components/icons/EditIcon';
import { ErrorCircleIcon } from '@/components/icons/ErrorCircleIcon';
import { KvrOutlineIcon } from '@/components/icons/KvrOutlineIcon';
import * as lineIcons from '@/components/icons/lineIcons';
import { PlusIcon } from '@/components/icons/PlusIcon';
import { ReturnIcon } from '@/components/icons/ReturnIcon';
import { SearchAltIcon } from '@/components/icons/SearchAltIcon';
import { SearchIcon } from '@/components/icons/SearchIcon';
import { Typography } from '@/components/look/Typography';

const lineSet = Object.fromEntries(Object.entries(lineIcons).map(([name, Icon]) => [`line ${name}`, Icon]));

const icons = {
  ArrowDownIcon,
  CheckmarkIcon,
  ChevronRightIcon,
  ClearIcon,
  CloseCircleIcon,
  CloseIcon,
  EditIcon,
  ErrorCircleIcon,
  KvrOutlineIcon,
  PlusIcon,
  ReturnIcon,
  SearchAltIcon,
  SearchIcon,
};

const Icons = () => (
  <ScrollView contentContainerStyle={styles.page}>
    {Object.entries({ ...icons, ...lineSet }).map(([name, Icon]) => (
      <View key={name} style={styles.icon}>
        <View style={styles.sizes}>
          <Icon size={24} fill="#fff" />
          <Icon size={40} fill="#fff" />
          <View style={styles.own}>
            <Icon />
          </View>
        </View>
        <Typography.Label color="#8c8c8c">{name}</Typography.Label>
      </View>
    ))}
  </ScrollView>
);
export default Icons;

const styles = StyleSheet.create({
  page: { flexDirection: 'row', flexWrap: 'wrap', padding: 20, gap: 12 },
  icon: { width: 165, padding: 12, gap: 10, borderRadius: 12, backgroundColor: '#1c1c1e' },
  own: { padding: 4, borderRadius: 6, backgroundColor: '#4f4572' },
  sizes: { height: 52, flexDirection: 'row', alignItems: 'center', gap: 14 },
});
