import { act, render } from '@testing-library/react-native';
import { Text, ToastAndroid } from 'react-native';
import { WrapperModal } from '../Modal/WrapperModal';
import { OverlayHost } from '../Overlay/overlay';
import { RootToast } from './RootToast';

jest.mock('./ToastLayer', () => jest.requireActual('./ToastLayer.tsx'));

test('Android itself says what one of its modal windows would cover', () => {
  const say = jest.spyOn(ToastAndroid, 'show').mockImplementation();
  const page = (isOpen: boolean) => (
    <OverlayHost>
      <WrapperModal visible={isOpen}>
        <Text>a picture</Text>
      </WrapperModal>
    </OverlayHost>
  );
  const { rerender, queryByText } = render(page(true));
  act(() => void RootToast.show('Saved'));
  expect([say.mock.calls.map(([text]) => text), queryByText('Saved')]).toEqual([['Saved'], null]);

  rerender(page(false));
  act(() => void RootToast.show('Sent'));
  expect(say).toHaveBeenCalledTimes(1);
  expect(queryByText('Sent')).toBeTruthy();
});
