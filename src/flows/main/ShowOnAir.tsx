import { useEffect, useState } from 'react';
import { Image, StyleSheet, Text, View } from 'react-native';
import { LiveStreamApi } from '@/api/resources/LiveStreamApi';
import { cloud, collectionDataWithId, type DataWithId } from '@/services/cloud';
import { getDeviceID } from '@/services/identity/getDeviceID';
import { restConfiguration } from '@/services/rest/restConfiguration';
import { createVideoEngine } from '@/services/video/createVideoEngine';
import type { VideoEngine } from '@/services/video/videoEngine';

export interface LiveShow {
  title: string;
  background: string;
  primary: { profile: { storeFrontName: string; avatar: string } };
}

const joinShow = async (engine: VideoEngine, liveStreamId: string) => {
  const generateTokenRequest = { deviceId: await getDeviceID(), publish: false };
  const shows = new LiveStreamApi(restConfiguration);
  const { rtc } = await shows.liveStreamApiControllerGenerateTokens({ liveStreamId, generateTokenRequest });
  await engine.joinChannelWithUserAccount(rtc.token, rtc.channel, rtc.uid);
};

/** The host's picture, joined for as long as the show is on the screen. */
const useHostPicture = (liveStreamId: string) => {
  const [picture, setPicture] = useState<Pick<VideoEngine, 'RemoteView'> & { uid: number }>();
  const [failure, setFailure] = useState<Error>();
  useEffect(() => {
    const making = createVideoEngine();
    const joining = making.then((engine) => {
      engine.addListener('UserJoined', (uid) => setPicture({ uid, RemoteView: engine.RemoteView }));
      engine.addListener('UserOffline', () => setPicture(undefined));
      return joinShow(engine, liveStreamId);
    });
    joining.catch(setFailure);
    const leave = async () => {
      // A join still under way would enter the channel after the engine has left it.
      const [engine] = await Promise.allSettled([making, joining]);
      if (engine.status === 'fulfilled') await engine.value.destroy();
    };
    return () => void leave();
  }, [liveStreamId]);
  return { picture, failure };
};

interface Comment {
  content: string;
  profile: { firstName: string; avatar: string };
}
const useLatestComments = (liveStreamId: string) => {
  const [comments, setComments] = useState<DataWithId<Comment>[]>([]);
  useEffect(() => {
    const newest = cloud
      .firestore()
      .collection<Comment>(`liveStreams/${liveStreamId}/comments`)
      .orderBy('createdAt', 'desc');
    const reading = collectionDataWithId(newest.limit(4)).subscribe((latest) =>
      setComments(latest.reverse()),
    );
    return () => reading.unsubscribe();
  }, [liveStreamId]);
  return comments;
};

export const ShowOnAir = ({ show }: { show: DataWithId<LiveShow> }) => {
  const { picture, failure } = useHostPicture(show.id);
  const comments = useLatestComments(show.id);
  return (
    <View style={styles.stage}>
      <Image source={{ uri: show.background }} style={styles.fill} resizeMode="cover" />
      {picture && <picture.RemoteView uid={picture.uid} style={styles.fill} />}
      <View style={styles.heading}>
        <Text style={styles.live}>LIVE</Text>
        <Text role="heading" style={styles.title}>
          {show.title}
        </Text>
      </View>
      <View style={styles.comments}>
        {failure && <Text style={styles.comment}>{failure.message}</Text>}
        {comments.map(({ id, content, profile }) => (
          <Text key={id} style={styles.comment}>
            <Text style={styles.author}>{profile.firstName} </Text>
            {content}
          </Text>
        ))}
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  stage: {
    flex: 1,
    aspectRatio: 9 / 16,
    maxWidth: '100%',
    alignSelf: 'center',
    overflow: 'hidden',
    borderRadius: 16,
  },
  fill: { position: 'absolute', inset: 0 },
  heading: { flexDirection: 'row', alignItems: 'center', gap: 8, padding: 16 },
  live: {
    paddingHorizontal: 8,
    paddingVertical: 3,
    borderRadius: 8,
    backgroundColor: '#E4FF5F',
    color: '#000',
    fontSize: 12,
    fontWeight: '700',
  },
  title: {
    flexShrink: 1,
    color: '#fff',
    fontSize: 16,
    fontWeight: '600',
    textShadowColor: '#000',
    textShadowRadius: 6,
  },
  comments: { marginTop: 'auto', gap: 6, padding: 16 },
  comment: {
    alignSelf: 'flex-start',
    paddingHorizontal: 10,
    paddingVertical: 6,
    borderRadius: 12,
    backgroundColor: '#0008',
    color: '#fff',
    fontSize: 13,
  },
  author: { color: '#E4FF5F', fontWeight: '700' },
});
