/*
 * Checks how the pain log screen treats answers that come late or not at all. The mocked
 * getPainLogs puts each request into a shared array together with its own reply function, so a
 * test decides when and in what order the answers arrive. The array is emptied before each test,
 * and the two summary requests stay pending throughout.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { api } from '../../../services/api';
import { translationsReady } from '../../../services/translations';
import type { PainLogRecord } from '../../../state/patientCare/painLog';
import { renderScreen } from '../../../state/renderScreen';
import { PainLog } from './PainLog';

jest.mock('../../../services/api');
const { getPainLogs, getPainLogMonthCountByPId, GetPainLogFactorSummaryByPId } = jest.mocked(api);

type Reply = { PainLogs: PainLogRecord[]; Total: number };
const asked: {
  patientId: string;
  position?: string;
  skip?: number;
  reply: (day: string, Total?: number) => Promise<void>;
}[] = [];

beforeEach(async () => {
  await translationsReady;
  asked.length = 0;
  getPainLogMonthCountByPId.mockReturnValue(new Promise(() => undefined));
  GetPainLogFactorSummaryByPId.mockReturnValue(new Promise(() => undefined));
  getPainLogs.mockImplementation(
    ({ patientId, position, skip }) =>
      new Promise<Reply>((resolve) => {
        // The day serves as both id and bucket, so the date on the screen tells which request was
        // answered.
        const reply = (day: string, Total = 1) =>
          act(async () => resolve({ PainLogs: [{ PainLogId: day, DateBucket: day }], Total }));
        asked.push({ patientId, position, skip, reply });
      }),
  );
});

test('a late answer never shows under another patient or another position', async () => {
  renderScreen(<PainLog patientId="li-min" />);
  screen.rerender(<PainLog patientId="wang-xiuying" />);
  fireEvent.press(screen.getByTestId('pain_position_Head'));
  expect(asked.map(({ patientId, position }) => [patientId, position])).toEqual([
    ['li-min', 'All'],
    ['wang-xiuying', 'All'],
    ['wang-xiuying', 'Head'],
  ]);
  // The newest request is answered first. A screen that took whichever answer came last would end
  // up with 2026-05-02.
  await asked[2].reply('2026-05-03');
  await asked[0].reply('2026-05-01');
  await asked[1].reply('2026-05-02');
  expect(screen.getAllByText(/^2026-/).map(({ props }) => props.children)).toEqual(['2026-05-03']);
});

test('what is not known yet reads neither as none nor as free of pain', async () => {
  renderScreen(<PainLog patientId="li-min" />);
  // No request has been answered at this point, so the four values are unknown rather than zero.
  expect(screen.getAllByText('--')).toHaveLength(4);
  expect(screen.queryByText('None')).toBeNull();
});
