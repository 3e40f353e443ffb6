import { feedListWorkers } from './listWorkers';
import { postWorkers } from './postWorkers';
import { reactionWorkers } from './reactionWorkers';
import { followedRecordsWatcher } from '../followedRecords';

export const feedsWorkers = [...feedListWorkers, ...postWorkers, ...reactionWorkers, followedRecordsWatcher];
