/*
 * Wraps the shared Room with initPatientChat and exports the result as default.
 */
import { initPatientChat } from '../../hoc/initPatientChat';
import { Room } from './room/Room';

export default initPatientChat(Room);
