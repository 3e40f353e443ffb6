import { initSocket } from '../../hoc/initSocket';
import { Room } from './room/Room';

export default initSocket(Room);
