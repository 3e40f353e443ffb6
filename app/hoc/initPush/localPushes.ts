import { pushDelivery } from '../../platform/pushDelivery';
import { loadAgain } from '../../services/api/losses';

/** A browser has no push service: there the local server sends its pushes over the realtime channel. */
export async function connectLocalPushes(token: string) {
  const { openLine } = await import('../../services/realtime');
  const socket = openLine(token);
  socket.on('push', pushDelivery.deliver);
  // A push service would deliver missed pushes later. Here everything is loaded again.
  socket.io.on('reconnect', loadAgain);
  return () => void socket.disconnect();
}
