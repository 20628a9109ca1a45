import apiClient from '@/api/query/apiClient';
import { readSocketEvent } from '@/api/socketFrames';
import { useCommunityId } from '@/data/session/useCommunityId';
import { useWebsocket } from '@/data/session/useWebsocket';
import { useAppState } from '@/device/appState/useAppState';

import { refetchNotificationCounts } from './refetchNotificationCounts';

/** Lets the badges follow what happens while the app is open, also on the member's other devices. */
export function useLiveCounts() {
  const communityId = useCommunityId();

  useWebsocket({
    channel: 'NotificationChannel',
    onMessageReceived(frame) {
      try {
        // A notification came, was read or was archived.
        if (readSocketEvent(frame)) refetchNotificationCounts(communityId);
      } catch (error) {
        console.error('Error processing WebSocket message:', error);
      }
    },
  });

  // The system cuts the connections of an app that stays in the background.
  useAppState((isActive) => {
    if (!isActive) return;
    refetchNotificationCounts(communityId);
    void apiClient.refetchQueries(['get-unread-chat-rooms', communityId]);
  });
}
