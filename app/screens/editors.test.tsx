import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import { api } from '../services/api';
import { translationsReady } from '../services/translations';
import { EducationTypeEnum } from '../state/accounts/userEnums';
import { renderScreen } from '../state/renderScreen';
import { settle } from '../state/testStore';
import { OpportunityEditor } from './control/CreateOpportunity/OpportunityEditor';
import EditGroup from './group/EditGroup';
import Degree from './profile/Degree';
import { EducationForm } from './profile/ManageEducation/EducationForm';
import ManageExperience from './profile/ManageExperience/ManageExperience';
import ManagePublication from './profile/ManagePublication';

jest.mock('../services/api');
jest.mock('../navigations/navigation');
jest.mock('../navigations/authDecorator', () => ({ authDecorator: (handler: unknown) => handler }));
// The animation of its label would outlast the test.
jest.mock('../components/TextInput/FloatingInput', () => ({
  FloatingInput: jest.requireActual('../components/TextInput/TextInput').TextInput,
}));

const link = 'https://example.com/';
const entry = { kqvId: 'e', Group: { Name: 'Haiyun' }, Title: { en: 'Nurse' }, Degree: { Name: { en: 'BSc' } } };
const paper = { kqvId: 'p', Info: 'Pain', Url: '' };
const opportunity = { kqvId: 'o', Title: 'Meeting', Content: 'Long' };

interface Case {
  editor: ReactElement;
  /** What another phone has saved since the editor was opened. */
  newest: () => void;
  field: string;
  typed: string;
  save: string;
  request: keyof typeof api;
  sent: object;
}

test.each<[string, Case]>([
  [
    'an institution',
    {
      editor: <EditGroup gId="g" />,
      newest: () => jest.mocked(api.getGroup).mockResolvedValue({ kqvId: 'g', EstYear: 1950 } as never),
      field: 'edit_group_website',
      typed: link,
      save: 'nav_bar_right_btn',
      request: 'uploadGroupInfo',
      sent: { EstYear: '1950', Website: link },
    },
  ],
  [
    'a position',
    {
      editor: <ManageExperience data={entry} />,
      newest: () =>
        jest
          .mocked(api.getUserProfessions)
          .mockResolvedValueOnce([{ kqvId: 'other' }])
          .mockResolvedValueOnce([{ ...entry, Description: 'Ward 3' }]),
      field: 'resume_link',
      typed: link,
      save: 'nav_bar_right_btn',
      request: 'saveProfession',
      sent: { kqvId: 'e', Description: 'Ward 3', Url: link },
    },
  ],
  [
    'a school',
    {
      editor: <EducationForm kind={{ Name: EducationTypeEnum.School }} data={entry} />,
      newest: () =>
        jest.mocked(api.getUserEducations).mockResolvedValue([{ ...entry, Degree: { Name: { en: 'PhD' } } }]),
      field: 'resume_link',
      typed: link,
      save: 'nav_bar_right_btn',
      request: 'saveEducation',
      sent: { kqvId: 'e', Degree: { Name: { en: 'PhD' } }, Url: link },
    },
  ],
  [
    'a publication',
    {
      editor: <ManagePublication data={paper} />,
      newest: () => jest.mocked(api.getUserPublications).mockResolvedValue([{ ...paper, Url: link }]),
      field: 'publication_info',
      typed: 'Pain and sleep',
      save: 'nav_bar_right_btn',
      request: 'savePublication',
      sent: { kqvId: 'p', Info: 'Pain and sleep', Url: link },
    },
  ],
  [
    'the degrees',
    {
      editor: <Degree />,
      newest: () =>
        jest.mocked(api.getProfileAndCompleteness).mockResolvedValue({ MainDegree: { Name: 'MD' } } as never),
      field: 'degree_others',
      typed: 'MBA',
      save: 'nav_bar_right_btn',
      request: 'setMyDegrees',
      sent: { MainDegree: 'MD', OtherDegrees: { en: 'MBA' } },
    },
  ],
  [
    'an opportunity',
    {
      editor: <OpportunityEditor draft={opportunity} oId="o" />,
      newest: () => jest.mocked(api.getDraftOpportunity).mockResolvedValue({ ...opportunity, Content: 'Longer' }),
      field: 'contact_phone',
      typed: '13800000001',
      save: 'save_opportunity',
      request: 'createGlobalOpportunity',
      sent: { kqvId: 'o', Content: 'Longer', Contact: { Phone: '13800000001' } },
    },
  ],
])(
  'saving %s leaves what another phone has changed meanwhile',
  async (_, { editor, newest, field, typed, ...then }) => {
    await translationsReady;
    renderScreen(editor, {
      profile: { loadedProfile: true },
      users: { permissions: { ManageOpportunityGlobal: true } } as never,
    });
    await act(settle);
    newest();
    fireEvent.changeText(screen.getByTestId(field), typed);
    await act(async () => fireEvent.press(screen.getByTestId(then.save)));
    await waitFor(() => expect(api[then.request]).toHaveBeenCalledTimes(1));
    expect(jest.mocked(api[then.request] as () => unknown).mock.lastCall).toMatchObject([then.sent]);
  },
);
