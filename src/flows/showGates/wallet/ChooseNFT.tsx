import { useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { useOnPromise } from '@/components/actions/useOnPromise';
import { NftAvatar } from '@/components/avatars/NftAvatar';
import { PolygonShape } from '@/components/avatars/PolygonShape';
import { Button } from '@/components/buttons/Button';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { testId } from '@/domain/basics/testId';
import { useEnterShow } from '@/flows/showGates/useEnterShow';
import { useServiceFactory } from '@/services/registry/useServiceFactory';
import { useCurrentUserProfile } from '@/services/session/useCurrentUserProfile';
import { NFTHeader } from './NFTHeader';
import { WalletAddress } from './WalletAddress';
import type { WalletParamList } from './WalletParamList';
import { useWalletSession } from './WalletSessionContext';
import { Waring } from './Waring';

type Nft = WalletParamList['chooseNFT']['nfts'][number];

const notice = [
  'We will not store your wallet information.',
  'your nft profile will only to be used for this show.',
].join('\n');

const tokenPicture = { width: 50, height: 50 };

interface TokenButtonProps {
  nft: Nft;
  isChosen: boolean;
  onPress: () => void;
}
const TokenButton = ({ nft, isChosen, onPress }: TokenButtonProps) => {
  const [isHovered, setIsHovered] = useState(false);
  return (
    <Pressable
      role="radio"
      aria-checked={isChosen}
      aria-label={`Token ${nft.tokenId}`}
      onPress={onPress}
      onHoverIn={() => setIsHovered(true)}
      onHoverOut={() => setIsHovered(false)}
      testID={testId('choose_nft_button')}
    >
      <PolygonShape
        size={54}
        style={[styles.token, { backgroundColor: isHovered || isChosen ? '#7B4BF6' : 'rgba(0, 0, 0 ,.6)' }]}
      >
        <NftAvatar url={nft.detail.imageUri} size={50} resizeTo={tokenPicture} />
      </PolygonShape>
    </Pressable>
  );
};

/** Lets the viewer join the show with one of the tokens that give access. It becomes their avatar there. */
export const ChooseNFT = ({ nfts, liveStreamId, ...proof }: WalletParamList['chooseNFT']) => {
  const { rpx } = useResponsiveContext();
  const profile = useCurrentUserProfile();
  const session = useWalletSession();
  const enterShow = useEnterShow(liveStreamId);
  const { livestreamsService } = useServiceFactory();
  const [chosen, choose] = useState<Nft>();
  const { loading, onPromise } = useOnPromise(async ({ tokenId }: Nft) => {
    const { address, signature, expiredAt } = proof;
    const joinRequest = { nft: { tokenId, address, signature, expiredAt } };
    await livestreamsService.liveStreamApiControllerJoin({ liveStreamId, joinRequest });
    await session.end();
    enterShow();
  });
  return (
    <View style={[styles.page, { padding: rpx(20) }]}>
      <NFTHeader
        avatar={chosen?.detail.imageUri ?? profile?.avatar}
        subtitle="Select your avatar for this show"
      />
      <View style={styles.tokens} role="radiogroup">
        {nfts.slice(0, 5).map((nft) => (
          <TokenButton key={nft.tokenId} nft={nft} isChosen={nft === chosen} onPress={() => choose(nft)} />
        ))}
      </View>
      <WalletAddress address={proof.address} />
      <Waring message={notice} />
      <Button
        title="Next"
        backgroundColor="black"
        textStyle={{ color: '#E4FF5F' }}
        disabled={!chosen}
        loading={loading}
        onPress={() => chosen && onPromise(chosen)}
        testID={testId('choose_nft_next_button')}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  page: { flex: 1, justifyContent: 'space-between' },
  tokens: { flexDirection: 'row', justifyContent: 'center' },
  token: { alignItems: 'center', justifyContent: 'center' },
});
