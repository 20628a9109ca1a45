import { useEffect, useEffectEvent, useState } from 'react';

import { getChannelIdentifier, type ChannelIdentifier, type SocketFrame } from '@/api/socketFrames';
import { AUTH_TOKEN_STORAGE_KEY, getStorageData } from '@/api/storage';
import BaseUrls from '@/config/baseUrls';
import { useCommunityMemberContext } from '@/data/session/CommunityMemberContext';
import { openWebSocket } from '@/device/webSocket/openWebSocket';

type Options = {
  channel?: string;
  /** Replaces the identifier that `channel` and the current member make. */
  identifier?: ChannelIdentifier;
  /** Called with every frame; it may change at each drawing without renewing the connection. */
  onMessageReceived: (frame: MessageEvent<string>) => void;
};

/** A live connection of its own, subscribed to one channel while the component is mounted. */
export function useWebsocket({ channel = '', identifier, onMessageReceived }: Options) {
  const { currentCommunityMember } = useCommunityMemberContext();
  const memberId = currentCommunityMember?.id;
  // A fresh copy of the same record must not cost the connection.
  const memberContent = JSON.stringify(currentCommunityMember);
  const [token, setToken] = useState('');
  const [ws, setWs] = useState<WebSocket | null>(null);
  const handleMessage = useEffectEvent(onMessageReceived);

  useEffect(() => {
    getStorageData<string>(AUTH_TOKEN_STORAGE_KEY).then(
      (stored) => setToken(stored ?? ''),
      (error) => console.warn('websocket error:', error),
    );
  }, []);

  useEffect(() => {
    if (!token || !memberId) return;
    const { socketHostPath: url, socketOrigin: origin } = BaseUrls;
    const socket = openWebSocket({ url, origin, token });
    socket.onopen = () => {
      const frame: SocketFrame = {
        command: 'subscribe',
        identifier: identifier || getChannelIdentifier(channel, memberId),
      };
      try {
        socket.send(JSON.stringify(frame));
      } catch (error) {
        console.warn('websocket error:', error);
      }
    };
    socket.onmessage = (frame) => handleMessage(frame);
    // The events themselves may hold the handshake with its token.
    socket.onclose = ({ code, reason }) => console.warn('ssws closed', code, reason);
    socket.onerror = (event) => console.warn('err', (event as Partial<ErrorEvent>).message);
    setWs(socket);
    return () => {
      socket.onmessage = null;
      socket.close();
    };
  }, [token, memberId, memberContent, channel, identifier]);

  return { ws };
}
