import { pushDelivery } from '../../platform/pushDelivery';
import { config } from '../../services/config';

/** A browser has no push service: there the local server sends its pushes over the realtime channel. */
export async function connectLocalPushes(token: string) {
  // The rooms of chats fetch the same file.
  const { io } = await import('socket.io-client');
  const socket = io(config.apiSocket, { query: { kqvId: token } });
  socket.on('push', pushDelivery.deliver);
  return () => void socket.disconnect();
}
