import type { QuickSearchRecord } from '@/data/search/records';

/** In a "conference" everybody talks, in a "stream" only its hosts. */
export type LiveType = 'conference' | 'stream';

/** "secret" is for invited members alone, "public_stream" also for guests. */
export type LiveAccessType = 'open' | 'secret' | 'public_stream';

export type LiveRoomFormValues = {
  name: string;
  description: string;
  accessType: LiveAccessType;
  recordingEnabled: boolean;
  muteOnJoin: boolean;
  limitUrlSharing: boolean;
};

export type NewLiveRoom = LiveRoomFormValues & {
  roomType: LiveType;
  viewType?: string;
  /** Whom a "secret" room is for. */
  privateAccessSelection: QuickSearchRecord[];
};
