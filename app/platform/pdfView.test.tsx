import { act, render, screen } from '@testing-library/react-native';
import { Component, type ComponentType } from 'react';
import { Text } from 'react-native';
import ReactNativeBlobUtil from 'react-native-blob-util';
import Pdf from 'react-native-pdf';
import { isDecided } from '../services/api/http';
import { PdfView } from './pdfView';

jest.mock('react-native-pdf', () => {
  const { Component: Base } = jest.requireActual('react') as { Component: typeof Component };
  return class extends Base {
    state = { isDownloaded: false, path: '' };
    render = () => null;
  };
});

test('a document that did not arrive can be tried again, a damaged one cannot, and leaves no copy', () => {
  const unlink = jest.fn(async () => undefined);
  Object.assign(ReactNativeBlobUtil.fs, { unlink });
  const onError = jest.fn();
  const address = 'https://example.org/a.pdf';
  render(<PdfView address={address} onProgress={jest.fn()} onError={onError} renderLoading={() => <Text />} />);
  const { instance, props } = screen.UNSAFE_getByType(Pdf as ComponentType<never>);
  const fail = () => {
    props.onError(new Error('It cannot be shown'));
    return isDecided(onError.mock.lastCall[0]);
  };
  expect([fail(), unlink.mock.calls]).toEqual([false, []]);
  act(() => (instance as Component).setState({ isDownloaded: true, path: '/cache/a.pdf' }));
  expect([fail(), unlink.mock.calls]).toEqual([true, [['/cache/a.pdf']]]);
});
