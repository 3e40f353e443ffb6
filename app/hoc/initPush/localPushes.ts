import { io } from 'socket.io-client';
import { pushDelivery } from '../../platform/pushDelivery';
import { config } from '../../services/config';

/** A browser has no push service: there the local server sends its pushes over the realtime channel. */
export function connectLocalPushes(token: string) {
  const socket = io(config.apiSocket, { query: { kqvId: token } });
  socket.on('push', pushDelivery.deliver);
  return () => void socket.disconnect();
}
