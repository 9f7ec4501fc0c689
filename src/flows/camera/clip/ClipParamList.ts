import { useNavigation } from '@react-navigation/native';
import type { StackNavigationProp } from '@react-navigation/stack';
import type { KesClipVideoInfo } from '@/domain/anyVideo/AnyVideo';
import type { Listing } from '@/domain/listing/Listing';

export interface ClipSource {
  /** The file of a new clip. */
  videoUri?: string;
  /** True if only this page has the file: going back would lose the recording. */
  isUnsaved?: boolean;
  /** The clip that is being edited. */
  video?: KesClipVideoInfo;
  /** Called once the upload is over, successful or not, and the flow has closed. */
  onDone?: () => void;
}

/** Doesn't contain the ID token, as route parameters end up in error reports. The upload gets its own token. */
export interface ClipDraft extends ClipSource {
  isEdit: boolean;
  title: string;
  description: string;
  isPrivate: boolean;
  selection: Listing[];
}

export interface SelectProductParams {
  type: 'single' | 'multiple';
  /** If true, the button reads "Update". Nothing else changes. */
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
