import { io } from 'socket.io-client';
import { config } from './config';

/** A line on which the server tells a member of things as they happen. Whoever needs one fetches this module for it. */
export const openLine = (token: string) => io(config.apiSocket, { query: { kqvId: token } });
