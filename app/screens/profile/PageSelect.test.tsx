/*
 * Checks when pressing a department hands it over and when it opens a second page instead. The API
 * and the navigation are mocked, and a single `mockNavigation` object records pages opened and
 * popped and says whether the page is still shown. Each test starts from a freshly rendered
 * `PageSelect` with two departments.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { api } from '../../services/api';
import { translationsReady } from '../../services/translations';
import { renderScreen } from '../../state/renderScreen';
import PageSelect from './PageSelect';

jest.mock('../../services/api');
/**
 * Jest lifts `jest.mock` above the declarations and lets its factory refer only to outer variables
 * whose names begin with `mock`. The mocked functions look the object up when they are called, by
 * which time it exists.
 */
const mockNavigation = { isShown: true, opened: jest.fn(), popped: jest.fn() };
jest.mock('../../navigations/navigation', () => ({
  isShownRoute: () => mockNavigation.isShown,
  openScene: (...given: unknown[]) => mockNavigation.opened(...given),
  popScene: (pages: number) => {
    // A popped page no longer counts as shown, so `beforeEach` has to set this back.
    mockNavigation.isShown = false;
    mockNavigation.popped(pages);
  },
}));

const departments = ['Oncology', 'Cardiology'].map((en) => ({ kqvId: en.toLowerCase(), Name: { en } }));
const [oncology, cardiology] = departments;
const fields = jest.mocked(api.getSubDepartments);
const getSelectData = jest.fn();

async function press(text: string) {
  await act(async () => void fireEvent.press(screen.getByText(text)));
}

beforeAll(() => translationsReady);
beforeEach(() => {
  jest.clearAllMocks();
  mockNavigation.isShown = true;
  renderScreen(
    <PageSelect
      hasSubMenu
      subPageType="getSubDepartment"
      pageTitle="Department"
      dataList={departments}
      getSelectData={getSelectData}
    />,
  );
});

test('a department is chosen at once, or leads on to its fields', async () => {
  // The first press finds one field below the department and the second finds none, so the order
  // of the answers matches the order of the presses.
  fields.mockResolvedValueOnce([{ kqvId: 'rhythm', Name: { en: 'Arrhythmia' } }]).mockResolvedValueOnce([]);
  await press('Cardiology');
  expect(mockNavigation.opened).toHaveBeenCalledWith(
    'subPageSelect',
    expect.objectContaining({ parentData: cardiology }),
  );
  expect(getSelectData).not.toHaveBeenCalled();

  await press('Oncology');
  expect(getSelectData).toHaveBeenCalledWith({ subPage: false, item: oncology });
  expect(mockNavigation.popped).toHaveBeenCalledWith(1);
});

test('whoever has left before the answer has chosen nothing', async () => {
  // Takes over the promise's `resolve`, so that the test can leave the page first and answer
  // afterwards.
  let answer: (entries: []) => void = () => undefined;
  fields.mockReturnValueOnce(new Promise((resolve) => (answer = resolve)));
  await press('Oncology');
  mockNavigation.isShown = false;
  await act(async () => answer([]));
  expect(getSelectData).not.toHaveBeenCalled();
  expect(mockNavigation.popped).not.toHaveBeenCalled();
});
