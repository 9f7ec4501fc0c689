import { useNavigation } from '@react-navigation/native';
import type { StackNavigationProp } from '@react-navigation/stack';
import type { RovantaFormParams } from '@/components/navigation/routes';
import type { KesClipVideoInfo } from '@/domain/anyVideo/AnyVideo';
import type { Listing } from '@/domain/listing/Listing';

export type CreateRovantaParamList = {
  /** With an `id`, edits that rule. */
  _configureRovanta: RovantaFormParams & { id?: string };
  _selectClip: { selectedClip?: KesClipVideoInfo; onDone: (clip: KesClipVideoInfo | undefined) => void };
  _selectProduct: { selected?: Listing; onSelect: (product: Listing | undefined) => void };
  _publishRovantaSuccess: { title: string; onDone: () => void };
};

export const useCreateRovantaNavigation = () => useNavigation<StackNavigationProp<CreateRovantaParamList>>();
