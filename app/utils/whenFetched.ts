import { strings } from '../services/translations';
import { showRootToast } from './rootToast';

const PATIENCE = 3000;

/**
 * Does what a tap asks for with code that is fetched first. In a browser without a connection that can take minutes: the
 * member is told so, and the tap is forgotten, so that nothing opens by itself later on.
 */
export async function whenFetched<Module>(fetching: Promise<Module>, use: (module: Module) => unknown) {
  let isForgotten = false;
  const timer = setTimeout(() => {
    isForgotten = true;
    showRootToast(strings('common.notnetwork_text'), true);
  }, PATIENCE);
  const module = await fetching;
  clearTimeout(timer);
  if (!isForgotten) await use(module);
}
