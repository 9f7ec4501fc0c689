import { useEffect, useMemo, useState } from 'react';
import { Platform, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { firstValueFrom } from 'rxjs';
import { useOnPromise } from '@/components/actions/useOnPromise';
import { coloredLine } from '@/components/header/coloredLine';
import { HtmlView } from '@/components/html/HtmlView';
import { useParentLayout } from '@/components/layout/useParentLayout';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';
import { Typography } from '@/components/look/Typography';
import { HtmlFrame } from '@/components/platform/HtmlFrame';
import { OnboardingPushContentType } from '@/domain/enums/onboardingPosts';
import type { OnboardingPushPostItem } from '@/domain/onboardingPosts/OnboardingPushPostItem';
import { errorMessage } from '@/services/errors/errorMessage';
import { onErrorIgnore } from '@/services/errors/onErrorIgnore';
import { showAlert } from '@/services/errors/showAlert';
import { getOnboardingPushPost, myOnboardingPush$ } from '@/services/onboardingPosts/onboardingPushes';
import { currentUserId } from '@/services/session/currentUserId';
import { type Article, buildOnboardingPostHtml } from './buildOnboardingPostHtml';
import { CTAButton } from './CTAButton';
import { Cover, MediaBox } from './MediaBox';
import { openOnboardingPostContentWindow } from './openOnboardingPostContentWindow';
import { ReadMoreOverlay } from './overlays';
import { PostVideo } from './PostVideo';
import { TtlButton } from './TtlButton';

const SIDE = 15;

const TitleBlock = ({ title, subTitle }: OnboardingPushPostItem) => (
  <View style={styles.titles}>
    <Typography.H3 bold role="heading" style={styles.centred}>
      {title}
    </Typography.H3>
    {!!subTitle && (
      <Typography.Label color={Colors.Gray3} style={styles.centred}>
        {coloredLine(subTitle).text}
      </Typography.Label>
    )}
  </View>
);

const OnboardingPushCardSummary = ({ content }: { content: string }) => {
  const { rpx } = useResponsiveContext();
  const text = { fontSize: Math.min(13, rpx(13)), lineHeight: rpx(16), color: 'rgba(0, 0, 0, 0.5)' };
  return <HtmlView html={content} textStyle={text} />;
};

const OnboardingPostRichTextContent = ({ article }: { article: Article }) => {
  const { rpx } = useResponsiveContext();
  const html = useMemo(() => buildOnboardingPostHtml(article), [article]);
  return (
    <View style={[styles.card, { marginHorizontal: -rpx(SIDE) }]}>
      <HtmlFrame html={html} title={article.title} />
    </View>
  );
};

interface OnboardingPushCardProps {
  item: OnboardingPushPostItem;
  /** True if the post can be closed immediately, without waiting for its countdown. */
  testMode?: boolean;
  play: boolean;
  /** If true, the title is left to the page's header, and an article opens in the card instead of a new window. */
  isMobileLayout: boolean;
  style?: StyleProp<ViewStyle>;
  onDone: () => void;
  onCtaButtonPress: () => void;
}

/** A post. It can be closed when its countdown has ended, or immediately if the seller has viewed it before. */
export const OnboardingPushCard = ({
  item,
  testMode,
  play,
  isMobileLayout,
  style,
  onDone,
  onCtaButtonPress,
}: OnboardingPushCardProps) => {
  const { rpx } = useResponsiveContext();
  const contentWidth = Math.max(0, (useParentLayout()?.width ?? 0) - 2 * rpx(SIDE));
  const [startTick, setStartTick] = useState(false);
  const [tickEnded, setTickEnded] = useState(false);
  const [article, setArticle] = useState<Article>();

  useEffect(() => {
    firstValueFrom(myOnboardingPush$(currentUserId(), item.id)).then(
      (push) => push?.viewed && setTickEnded(true),
      onErrorIgnore,
    );
  }, [item.id]);

  const readMore = useOnPromise(
    async () => {
      const { embedCode = '' } = await getOnboardingPushPost(item.id);
      const loaded = { title: item.title, summary: item.summary, content: embedCode };
      if (Platform.OS === 'web' && !isMobileLayout)
        openOnboardingPostContentWindow({ ...loaded, contentWidth });
      else setArticle(loaded);
      setStartTick(true);
    },
    {
      onError: (failure) =>
        showAlert('Oops!', `An error occurred while loading the content (error: ${errorMessage(failure)})!`),
    },
  );

  const media =
    item.contentType === OnboardingPushContentType.video ? (
      <PostVideo item={item} play={play} onStarted={() => setStartTick(true)} />
    ) : (
      <MediaBox>
        <Cover uri={item.coverImageUrl} />
        <ReadMoreOverlay
          width={0.55 * contentWidth}
          loading={readMore.loading}
          onReadMore={() => readMore.onPromise()}
        />
      </MediaBox>
    );
  return (
    <View style={[styles.card, { marginHorizontal: rpx(SIDE), gap: rpx(14) }, style]}>
      {article ? (
        <OnboardingPostRichTextContent article={article} />
      ) : (
        <>
          {!isMobileLayout && <TitleBlock {...item} />}
          <OnboardingPushCardSummary content={item.summary} />
          {media}
        </>
      )}
      <View style={{ gap: rpx(10) }}>
        {item.cta && <CTAButton {...item.cta} onPress={onCtaButtonPress} />}
        <TtlButton
          title="Close Window"
          ttl={item.expectedWatchDurationInSeconds}
          startTick={startTick}
          tickEnded={tickEnded}
          plain={!!item.cta}
          disabled={!tickEnded && !testMode}
          onEnd={() => setTickEnded(true)}
          onPress={onDone}
        />
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  card: { flex: 1 },
  titles: { gap: 4 },
  centred: { textAlign: 'center' },
});
