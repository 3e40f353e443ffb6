import { feedListWorkers } from './listWorkers';
import { postWorkers } from './postWorkers';
import { reactionWorkers } from './reactionWorkers';
import { screenListWatcher } from './screenLists';

export const feedsWorkers = [...feedListWorkers, ...postWorkers, ...reactionWorkers, screenListWatcher];
