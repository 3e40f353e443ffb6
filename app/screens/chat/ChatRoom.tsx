import { initPatientChat } from '../../hoc/initPatientChat';
import { initSocket } from '../../hoc/initSocket';
import { Room } from './room/Room';

// Both rooms share one file on purpose. In two files, each scene would wait for all the code that any two scenes share.
export const ChatRoom = initSocket(Room);
export const PatientChatRoom = initPatientChat(Room);
