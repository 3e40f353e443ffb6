/*
 * Checks on three pages that a change which fails without an answer makes the page read its data
 * again. Each case brings a page, the request it reads from, the answers before and after, and the
 * text expected for each. The first answer is drawn, the mock is switched, the failure is raised,
 * and the second text has to replace the first.
 */
import { act, screen } from '@testing-library/react-native';
import { api } from '../../services/api';
import { failChange } from '../../services/api/operations';
import { translationsReady } from '../../services/translations';
import { StatusType } from '../../state/opportunity/opportunityTypes';
import { renderScreen } from '../../state/renderScreen';
import { settle } from '../../state/testStore';
import ApplyDetail from '../control/ApplyDetail/ApplyDetail';
import Post from '../control/opportunityLists/Post';
import OpportunityDetail from './OpportunityDetail/OpportunityDetail';

jest.mock('../../services/api');
jest.mock('../../utils/rootToast');
// The cases look for English texts, so the translations have to be there before any page is drawn.
beforeAll(() => translationsReady);

const opportunity = { kqvId: 'o', Title: 'Winter term', Status: StatusType.Active };
/**
 * The name of the status is the same before and after, so only the displayed text tells the two
 * answers apart.
 */
const status = (en: string) => ({ kqvId: 'a', Status: { Name: 'OfferMade', DisplayText: { en } } });

test.each([
  [
    'applied',
    <OpportunityDetail key="" oId="o" />,
    api.getOpportunityDetails,
    [
      { ...opportunity, ICanApply: true },
      { ...opportunity, IApplied: true },
    ],
    ['Apply', 'Applied'],
  ],
  [
    'taken an opportunity back',
    <Post key="" />,
    api.getMyOpportunities,
    [{ Opportunities: [opportunity] }, { Opportunities: [] }],
    ['Winter term', 'No Data'],
  ],
  [
    'accepted an offer',
    <ApplyDetail key="" applicantId="a" />,
    api.getApplicationDetails,
    [status('Invited'), status('Accepted')],
    ['Invited', 'Accepted'],
  ],
])('whoever has %s without an answer sees it there', async (_, page, read, [before, after], [shown, expected]) => {
  jest.mocked(read as () => Promise<unknown>).mockResolvedValue(before);
  renderScreen(page);
  await screen.findByText(shown);
  // Switched only after the first text has been found. Any earlier, and the page might have drawn
  // the later answer from the start.
  jest.mocked(read as () => Promise<unknown>).mockResolvedValue(after);
  await act(async () => {
    // failChange throws the error on, and the test has to catch it here. Settling inside the same
    // act lets the new read and its render finish before the page is looked at.
    expect(() => failChange(new Error('lost'))).toThrow();
    await settle();
  });
  await screen.findByText(expected);
  // The old text must be gone, which rules out a page that shows both states side by side.
  expect(screen.queryByText(shown)).toBeNull();
});
