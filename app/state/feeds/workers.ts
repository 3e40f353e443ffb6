import { feedListWorkers } from './listWorkers';
import { postWorkers } from './postWorkers';
import { reactionWorkers } from './reactionWorkers';

export const feedsWorkers = [...feedListWorkers, ...postWorkers, ...reactionWorkers];
