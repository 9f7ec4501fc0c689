/*
 * Defines the words for the processing state of show videos, cloud recordings and message videos,
 * each set as a constant object plus a type of the same name taken from it through `WordOf`. The
 * longer export names are aliases of one object, so a value read through one alias equals the same
 * value read through another.
 */
import type { WordOf } from './WordOf';

export const TranscodeStatus = {
  Initial: 'initial',
  Processing: 'processing',
  TranscodeOriginal: 'transcode-original',
  TranscodeOriginalShare: 'transcode-original-share',
  RequestRetranscode: 'request-retranscode',
} as const;
export type TranscodeStatus = WordOf<typeof TranscodeStatus>;
export {
  TranscodeStatus as BaseUpcomingShowItemTranscodeStatusEnum,
  TranscodeStatus as CreateUpcomingShowDtoTranscodeStatusEnum,
  TranscodeStatus as PatchUpcomingShowDtoTranscodeStatusEnum,
  TranscodeStatus as SearchUpcomingShowItemTranscodeStatusEnum,
  TranscodeStatus as UpcomingShowItemTranscodeStatusEnum,
  TranscodeStatus as UpcomingShowResponseTranscodeStatusEnum,
  TranscodeStatus as UpdateUpcomingShowDtoTranscodeStatusEnum,
};

export const RecordingStatus = {
  Unknown: 'unknown',
  Recording: 'recording',
  Recorded: 'recorded',
  Error: 'error',
} as const;
export type RecordingStatus = WordOf<typeof RecordingStatus>;
export {
  RecordingStatus as LiveStreamCloudRecordingResolutionItemStatusEnum,
  RecordingStatus as LiveStreamRecordingItemStatusEnum,
};

/**
 * Separate from `TranscodeStatus`: the two sets share only 'processing', so a check written for
 * one doesn't carry over to the other.
 */
export const MessageItemWithIdTranscodeStatusEnum = {
  None: 'none',
  Processing: 'processing',
  Transcode: 'transcode',
  Error: 'error',
} as const;
export type MessageItemWithIdTranscodeStatusEnum = WordOf<typeof MessageItemWithIdTranscodeStatusEnum>;
