import { useEffect, useState } from 'react';
import { Image, Pressable, ScrollView, StyleSheet, Text, View } from 'react-native';
import { cloud, collectionDataWithId, type DataWithId } from '@/services/cloud';
import { InitialUrlHandler } from './InitialUrlHandler';
import { type LiveShow, ShowOnAir } from './ShowOnAir';

const useLiveShows = () => {
  const [shows, setShows] = useState<DataWithId<LiveShow>[]>();
  useEffect(() => {
    const onAir = cloud
      .firestore()
      .collection<LiveShow>('liveStreams')
      .where('primary.status.finished', '==', false);
    const reading = collectionDataWithId(onAir).subscribe(setShows);
    return () => reading.unsubscribe();
  }, []);
  return shows;
};

/** Everybody who is on air now: one show in motion, the others a tap away. */
const ShowsOnAir = () => {
  const shows = useLiveShows();
  const [chosenId, setChosenId] = useState<string>();
  const chosen = shows?.find(({ id }) => id === chosenId) ?? shows?.[0];
  if (!shows) return null;
  if (!chosen) return <Text style={styles.empty}>Nobody is live right now. Come back soon!</Text>;
  return (
    <View style={styles.page}>
      <ShowOnAir key={chosen.id} show={chosen} />
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        style={styles.strip}
        contentContainerStyle={styles.row}
      >
        {shows.map(({ id, title, primary: { profile } }) => (
          <Pressable
            key={id}
            role="button"
            aria-label={title}
            style={styles.seller}
            onPress={() => setChosenId(id)}
          >
            <Image
              source={{ uri: profile.avatar }}
              style={[styles.avatar, id === chosen.id && styles.chosen]}
            />
            <Text numberOfLines={1} style={styles.name}>
              {profile.storeFrontName}
            </Text>
          </Pressable>
        ))}
      </ScrollView>
    </View>
  );
};

const MainPage = () => (
  <>
    <InitialUrlHandler />
    <ShowsOnAir />
  </>
);
export default MainPage;

const styles = StyleSheet.create({
  page: { flex: 1 },
  empty: { margin: 'auto', color: '#fff', fontSize: 16 },
  strip: { flexGrow: 0 },
  row: { flexGrow: 1, justifyContent: 'center', gap: 12, padding: 12 },
  seller: { width: 76, alignItems: 'center', gap: 6 },
  avatar: { width: 64, height: 64, borderRadius: 32, borderWidth: 3, borderColor: '#794CF5' },
  chosen: { borderColor: '#E4FF5F' },
  name: { color: '#fff', fontSize: 11 },
});
