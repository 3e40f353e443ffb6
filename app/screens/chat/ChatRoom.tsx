import { initPatientChat } from '../../hoc/initPatientChat';
import { initSocket } from '../../hoc/initSocket';
import { Room } from './room/Room';

// In one file, which both scenes fetch: apart, each would wait for all that any two scenes share.
export const ChatRoom = initSocket(Room);
export const PatientChatRoom = initPatientChat(Room);
