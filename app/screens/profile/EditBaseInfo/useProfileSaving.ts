import { useDispatch } from 'react-redux';
import { updateProfile } from '../../../state/profile/actions';
import type { UserProfile } from '../../../state/profile/userProfile';
import { ask } from '../../../state/requests';
import { useSending } from '../../../utils/useSending';

/** Saves what was chosen on another page. The rows, which still show the earlier choice, are covered until then. */
export function useProfileSaving() {
  const dispatch = useDispatch();
  const [save] = useSending((changes: Partial<UserProfile>) => ask(dispatch, updateProfile(changes)));
  return save;
}
