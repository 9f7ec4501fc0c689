import { useNavigation } from '@react-navigation/native';
import type { StackNavigationProp } from '@react-navigation/stack';
import type { KesClipVideoInfo } from '@/domain/anyVideo/AnyVideo';
import type { Listing } from '@/domain/listing/Listing';

export interface ClipSource {
  /** The file of a new clip. */
  videoUri?: string;
  /** The file exists nowhere else, and no page beneath holds it. */
  isUnsaved?: boolean;
  /** The clip that is being edited. */
  video?: KesClipVideoInfo;
  /** The opener's: called once the upload is over, successful or not, and the flow has closed. */
  onDone?: () => void;
}

/** The ID token is no part of it, since every page's parameters are reported: the upload takes its own. */
export interface ClipDraft extends ClipSource {
  isEdit: boolean;
  title: string;
  description: string;
  isPrivate: boolean;
  selection: Listing[];
}

export interface SelectProductParams {
  type: 'single' | 'multiple';
  /** Only changes the word on the button. */
  isEdit: boolean;
  selected?: (Listing | null | undefined)[];
  onSelectDone: (selection: Listing[]) => void;
  excludeKvrSourcedProducts?: boolean;
}

export type ClipParamList = {
  _selectVideoForClip: Pick<ClipSource, 'onDone'> | undefined;
  _clipInfo: ClipSource;
  _selectProduct: SelectProductParams;
  _previewClip: ClipDraft;
  _uploadOrUpdateClip: ClipDraft;
};

export const useClipNavigation = () => useNavigation<StackNavigationProp<ClipParamList>>();
