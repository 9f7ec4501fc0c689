import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Avatar } from '@/components/avatars/Avatar';
import { DefaultAvatar } from '@/components/avatars/DefaultAvatar';
import { dropShadow } from '@/components/layout/dropShadow';
import { ListingThumbnailImage } from '@/components/listings/ListingThumbnailImage';
import { Colors } from '@/components/look/Colors';
import type { Listing } from '@/domain/listing/Listing';
import type { Profile } from '@/domain/profile/Profile';

interface RelationshipProps {
  first: ReactNode;
  second: ReactNode;
  /** Lies between the two pictures and shows how they are related. */
  icon: ReactNode;
  spacing?: number;
  style?: StyleProp<ViewStyle>;
}

const SIZE = 90;

/** Two pictures with an icon between them. */
const Row = ({ first, second, icon, spacing = 16, style }: RelationshipProps) => (
  <View style={[styles.row, { gap: spacing }, style]}>
    {first}
    <View style={styles.icon}>{icon}</View>
    {second}
  </View>
);

const ListingPicture = ({ listing }: { listing: Listing }) => (
  <ListingThumbnailImage listing={listing} size={SIZE} style={[styles.picture, { borderRadius: 16 }]} />
);

const ProfilePicture = ({ profile }: { profile: Profile }) => (
  <Avatar
    avatar={profile.avatar}
    size={SIZE}
    fallback={<DefaultAvatar profile={profile} textStyle={{ fontSize: 16 }} />}
    style={styles.picture}
  />
);

export const Relationship = Object.assign(Row, { Listing: ListingPicture, Avatar: ProfilePicture });

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  // The icon is wider than the gap, so it has to lie above the pictures.
  icon: { zIndex: 1 },
  picture: { backgroundColor: Colors.Gray8, ...dropShadow(0, 5, 15, 'rgba(0, 0, 0, 0.15)') },
});
