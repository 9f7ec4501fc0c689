import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/buttons/Button';
import { CountryList } from '@/components/forms/CountryList';
import { SelectList } from '@/components/forms/SelectList';
import { HStack } from '@/components/layout/HStack';
import { CentralizedScrollView } from '@/components/lists/CentralizedScrollView';
import { ColumnPrefixCell } from '@/components/lists/ColumnPrefixCell';
import { ColumnScrollPagination } from '@/components/lists/ColumnScrollPagination';
import { GridEmptyView } from '@/components/lists/GridEmptyView';
import { Typography } from '@/components/look/Typography';
import { Fade } from '@/components/placeholders/Fade';
import { Placeholder } from '@/components/placeholders/Placeholder';
import { PlaceholderLine } from '@/components/placeholders/PlaceholderLine';
import { PlaceholderMedia } from '@/components/placeholders/PlaceholderMedia';
import { isFoundBy } from '@/domain/basics/isFoundBy';
import { sleep } from '@/services/async/sleep';
import { mockPaginationState } from '@/services/paging/mockPaginationState';
import { KitColumn } from './KitColumn';

type Tile = { id: string; page: number };

/** Pages of 12 tiles. Loading the fifth page fails once, and `Grid` leaves out the third. */
const useSamplePages = () => {
  const [data, setData] = useState<Tile[]>(() => pageOf(1));
  const [loaded, setLoaded] = useState(1);
  const [isLoadingMore, setIsLoadingMore] = useState(false);
  const [error, setError] = useState<string>();
  const [hasFailed, setHasFailed] = useState(false);
  const loadMore = async () => {
    setIsLoadingMore(true);
    setError(undefined);
    await sleep(700);
    const page = loaded + 1;
    if (page === 5 && !hasFailed) {
      setHasFailed(true);
      setError('This page fails once');
    } else {
      setData((tiles) => [...tiles, ...pageOf(page)]);
      setLoaded(page);
    }
    setIsLoadingMore(false);
  };
  return mockPaginationState(data, { loadMore, hasMore: loaded < 8, isLoadingMore, error });
};
const pageOf = (page: number) => Array.from({ length: 12 }, (_, index) => ({ id: `${page}-${index}`, page }));

const AddTile = ({ size }: { size: number }) => (
  <View style={[styles.tile, styles.addTile, { height: size }]}>
    <Typography.Label color="#E4FF5F">Create New</Typography.Label>
  </View>
);
const prefixes = [new ColumnPrefixCell(AddTile)];

const Grid = () => (
  <ColumnScrollPagination
    pagination={useSamplePages()}
    numColumns={3}
    prefixes={prefixes}
    mapData={(tile) => (tile.page === 3 ? null : tile)}
    getHeight={(size) => size + 10}
    render={(tile, size) => (
      <View style={[styles.tile, { height: size }]}>
        <Typography.Label color="#fff">{tile.id}</Typography.Label>
      </View>
    )}
  />
);

const Loading = () => (
  <>
    <Placeholder left={<PlaceholderMedia isRound />}>
      <PlaceholderLine width={50} />
      <PlaceholderLine noMargin />
    </Placeholder>
    <Fade>
      <Placeholder left={<PlaceholderMedia />}>
        <PlaceholderLine width={70} />
        <PlaceholderLine noMargin />
      </Placeholder>
    </Fade>
    <View style={styles.short}>
      <GridEmptyView
        isLoading
        width={350}
        height={120}
        containerPadding={0}
        cellWidth={108}
        cellHeight={108}
        cellMargin={4}
        cornerRadius={8}
        numColumns={3}
      />
    </View>
    <View style={styles.short}>
      <ColumnScrollPagination
        pagination={mockPaginationState([])}
        render={() => null}
        emptyComponent={<Typography.Text align="center">Nothing here yet</Typography.Text>}
      />
    </View>
  </>
);

const Countries = () => {
  const [selected, setSelected] = useState(CountryList[0]);
  return (
    <SelectList
      items={CountryList}
      keyExtractor={({ code }) => code}
      selected={selected}
      onSelect={setSelected}
      filter={(search, { code, name }) => isFoundBy(search, `${code} - ${name}`)}
      renderItem={({ item }) => <Typography.Text>{`${item.code} - ${item.name}`}</Typography.Text>}
    />
  );
};

const Centred = () => {
  const [lines, setLines] = useState(1);
  return (
    <CentralizedScrollView>
      {Array.from({ length: lines }, (_, index) => `Line ${index + 1}`).map((line) => (
        <Typography.Title key={line} align="center">
          {line}
        </Typography.Title>
      ))}
      <Button title="Ten more" onPress={() => setLines(lines + 10)} />
    </CentralizedScrollView>
  );
};

const samples = { Grid, Countries, Loading, Centred };

const Lists = () => {
  const [shown, setShown] = useState<keyof typeof samples>('Grid');
  const Sample = samples[shown];
  return (
    <View style={styles.page}>
      <HStack style={styles.names}>
        {(['Grid', 'Countries', 'Loading', 'Centred'] as const).map((name) => (
          <Button key={name} title={name} onPress={() => setShown(name)} style={styles.name} />
        ))}
      </HStack>
      <KitColumn look={shown === 'Countries' ? 'light' : 'dark'} style={styles.sample}>
        <Sample />
      </KitColumn>
    </View>
  );
};
export default Lists;

const styles = StyleSheet.create({
  page: { flex: 1 },
  names: { gap: 6, padding: 10 },
  name: { flex: 1, paddingHorizontal: 0 },
  sample: { flex: 1, alignSelf: 'center', width: '100%', maxWidth: 640 },
  tile: { borderRadius: 10, backgroundColor: '#2c2c2e', alignItems: 'center', justifyContent: 'center' },
  addTile: { backgroundColor: 'transparent', borderWidth: 1, borderColor: '#E4FF5F', borderStyle: 'dashed' },
  short: { height: 130, overflow: 'hidden' },
});
