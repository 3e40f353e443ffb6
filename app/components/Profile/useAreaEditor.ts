import { useDispatch, useStore } from 'react-redux';
import { openScene } from '../../navigations/navigation';
import { api } from '../../services/api';
import { getLanguage, strings } from '../../services/translations';
import {
  deleteMyExpertise,
  deleteMyResearchArea,
  getProfile,
  saveMyExpertise,
  saveMyResearchArea,
} from '../../state/profile/actions';
import { getCurrentProfile } from '../../state/profile/selectors';
import { ask } from '../../state/requests';
import type { RootState } from '../../state/rootReducer';
import { mayReplace } from '../ConfirmDialog/mayReplace';

const LONGEST_TEXT = 500;

interface Options {
  /** Deleting closes the page below as well. */
  popTwo?: boolean;
  onSaved?: (text: string) => void;
}

/** Opens the page on which the member writes of the own expertise, or else of the own research. */
export function useAreaEditor() {
  const dispatch = useDispatch();
  const { getState } = useStore<RootState>();
  return (isExpertise: boolean, { popTwo, onSaved }: Options = {}) => {
    const { Expertise, Area } = getCurrentProfile(getState());
    const text = (isExpertise ? Expertise : Area)?.[getLanguage()];
    openScene('fillContent', {
      keptAs: `${isExpertise ? 'expertise' : 'research'}.${getLanguage()}`,
      title: isExpertise ? strings('profile.expertise_area') : strings('profile.research_area'),
      placeholder: isExpertise ? strings('profile.expertise_text') : strings('profile.research_text'),
      maxLength: LONGEST_TEXT,
      text,
      isExper: isExpertise,
      isDelShow: text,
      popTwo,
      delFn: () => dispatch(isExpertise ? deleteMyExpertise({ Expertise }) : deleteMyResearchArea({ Area })),
      async getSelectData(written) {
        const newest = await api.getProfileAndCompleteness();
        const saved = (isExpertise ? newest?.Expertise : newest?.Area)?.[getLanguage()];
        if (!(await mayReplace(saved, text, written))) {
          dispatch(getProfile());
          return 'dropped';
        }
        const outcome = await ask(dispatch, isExpertise ? saveMyExpertise(written) : saveMyResearchArea(written));
        if (outcome === 'done') onSaved?.(written);
        return outcome;
      },
    });
  };
}
