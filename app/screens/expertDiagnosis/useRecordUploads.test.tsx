/*
 * Checks that each upload goes its own way: replies come out of order, one upload fails and is
 * sent again, and one arrives after the uploads were forgotten. The mocked api keeps a request
 * open until the test answers it through asked, so the order of the answers is in the test's
 * hands.
 */
import { act, renderHook } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { api } from '../../services/api';
import { signedInStore } from '../../state/testStore';
import { forgetUploads, useRecordUploads } from './useRecordUploads';

jest.mock('../../services/api');
// Passes the files through unchanged, so that the mocked upload can read their filename.
jest.mock('../../utils/forms', () => ({ getFormImgsData: async (files: unknown) => files }));
jest.mock('../../utils/rootToast', () => ({ showRootToast: jest.fn(), showError: jest.fn() }));

type Answer = { reply: (FileName: string) => void; refuse: () => void };
const asked: Record<string, Answer> = {};

test('records that arrive at any time join the booking that they were picked for', async () => {
  jest.mocked(api.ecUploadFile).mockImplementation(
    (files) =>
      new Promise((resolve, reject) => {
        const [{ filename }] = files as unknown as [{ filename: string }];
        // A second send of the same file replaces its entry, so a reply after the retry answers
        // the new request.
        asked[filename] = { reply: (FileName) => resolve({ FileName }), refuse: () => reject(new Error('lost')) };
      }),
  );
  const store = signedInStore();
  const { result: uploader } = renderHook(useRecordUploads, {
    wrapper: ({ children }) => <Provider store={store}>{children}</Provider>,
  });
  const booked = () => store.getState().edChoose.Files.map(({ OriginalName }) => OriginalName);

  const [scan, letter, late] = ['scan', 'letter', 'late'].map((filename) => ({ path: filename, filename }));
  await act(async () => uploader.current.upload([scan, letter, late]));
  await act(async () => asked.letter.reply('2.pdf'));
  await act(async () => asked.scan.refuse());
  expect(booked()).toEqual(['letter']);
  expect(uploader.current.uploads).toEqual([
    { file: scan, hasFailed: true },
    { file: late, hasFailed: false },
  ]);
  await act(async () => void uploader.current.send(scan));
  await act(async () => asked.scan.reply('1.png'));
  expect(booked()).toEqual(['letter', 'scan']);

  // late is still on its way here. Its reply finds the file no longer wanted, so the booking stays
  // as it was.
  act(forgetUploads);
  await act(async () => asked.late.reply('3.pdf'));
  expect(booked()).toEqual(['letter', 'scan']);
});
