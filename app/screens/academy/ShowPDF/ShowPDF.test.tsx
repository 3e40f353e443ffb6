/*
 * Checks which address the viewer gets, how progress is written, and when a private file offers
 * its actions. The tests drive the native viewer by calling its props directly.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { config } from '../../../services/config';
import { translationsReady } from '../../../services/translations';
import ShowPDF from './ShowPDF';

beforeAll(() => translationsReady);

/**
 * Gives undefined when no viewer is rendered, which is how a test sees that the file is not
 * displayed.
 */
const viewer = () => screen.UNSAFE_queryByType('Pdf' as never)?.props;
const PRIVATE = { additionButton: true, url: 'https://example.org/signed', folderId: '1' };

test('an attachment is found in the folder of the guidelines, and tells how far it has loaded', () => {
  render(<ShowPDF pdf="心衰 1#2.pdf" size={1048576} />);
  // The space, the # and the Chinese characters must be encoded; a bare # would cut the address
  // off there.
  expect(viewer().source.uri).toBe(`${config.staticGuidePdfUrl}%E5%BF%83%E8%A1%B0%201%232.pdf`);
  // Half of 1048576 bytes is 524288, hence 512 KB.
  act(() => viewer().onLoadProgress(0.5));
  render(viewer().renderActivityIndicator());
  screen.getByText('512 KB / 1 MB');
});

test('a private file can be fetched unless it cannot be read; only documents are shown', () => {
  render(<ShowPDF {...PRIVATE} pdf="a.docx" fileExt="docx" />);
  expect([viewer(), screen.queryByTestId('download_file')]).toEqual([undefined, null]);
  screen.getByText(/cannot be previewed/);

  render(<ShowPDF {...PRIVATE} pdf="a.pdf" fileExt="Pdf" />);
  screen.getByTestId('download_file');
  expect(viewer().source).toEqual({ uri: PRIVATE.url, cache: false });
  act(() => viewer().onError(new Error('No connection')));
  expect(screen.queryByTestId('download_file')).toBeNull();
  fireEvent.press(screen.getByText('Loading failed'));
  act(() => viewer().onError({ status: 404 }));
  screen.getByText('Link Invalid');
});
