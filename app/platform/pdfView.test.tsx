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

test('a copy that is damaged is fetched anew, and only a document that is damaged itself cannot be tried again', async () => {
  const unlink = jest.fn(async () => undefined);
  Object.assign(ReactNativeBlobUtil.fs, { unlink });
  const onError = jest.fn();
  const address = 'https://example.org/a.pdf';
  render(<PdfView address={address} onProgress={jest.fn()} onError={onError} renderLoading={() => <Text />} />);
  const viewer = () => screen.UNSAFE_getByType(Pdf as ComponentType<never>);
  const arrive = () => act(() => (viewer().instance as Component).setState({ isDownloaded: true, path: '/a.pdf' }));
  const fail = () => act(async () => viewer().props.onError(new Error('It cannot be shown')));

  await fail();
  expect([isDecided(onError.mock.lastCall[0]), unlink.mock.calls]).toEqual([false, []]);
  arrive();
  const { instance } = viewer();
  await fail();
  expect(viewer().instance).not.toBe(instance);
  expect([onError.mock.calls.length, unlink.mock.calls]).toEqual([1, [['/a.pdf']]]);
  arrive();
  await fail();
  expect([isDecided(onError.mock.lastCall[0]), unlink.mock.calls.length]).toEqual([true, 2]);
});
