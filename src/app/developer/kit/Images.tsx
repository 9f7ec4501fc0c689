import { useState } from 'react';
import { Pressable, ScrollView, StyleSheet } from 'react-native';
import { listingThumbnail, showCardSize } from '@/components/images/imageSizes';
import { KesImage } from '@/components/images/KesImage';
import { Typography } from '@/components/look/Typography';
import { KitGroup } from './KitGroup';
import { useSamples } from './useSamples';

const Images = () => {
  const shows = useSamples<{ background: string }>('liveStreams');
  const goods = useSamples<{ defaultImage: string }>('stores/mossandclay/publicListings');
  const cards = useSamples<{ defaultImage: string }>('stores/cardharbor/publicListings');
  const [isShown, setIsShown] = useState(true);
  return (
    <ScrollView contentContainerStyle={styles.page}>
      <Pressable onPress={() => setIsShown(!isShown)}>
        <Typography.Title level={4}>
          {isShown ? 'Take the pictures away' : 'Show them again'}
        </Typography.Title>
      </Pressable>
      <KitGroup title="Covers">
        {isShown &&
          shows.map(({ id, background }) => (
            <KesImage key={id} uri={background} resizeTo={showCardSize} style={styles.cover} />
          ))}
      </KitGroup>
      <KitGroup title="Products">
        {isShown &&
          goods.map(({ id, defaultImage }) => (
            <KesImage key={id} uri={defaultImage} resizeTo={listingThumbnail} style={styles.tile} />
          ))}
      </KitGroup>
      <KitGroup title="The placeholder stays">
        {cards.map(({ id, defaultImage }) => (
          <KesImage key={id} uri={defaultImage} blurhashVisibility="always" style={styles.tile} />
        ))}
      </KitGroup>
    </ScrollView>
  );
};
export default Images;

const styles = StyleSheet.create({
  page: { padding: 20, gap: 28 },
  cover: { width: 110, height: 182, borderRadius: 12, backgroundColor: '#222' },
  tile: { width: 110, height: 110, borderRadius: 12, backgroundColor: '#222' },
});
