/*
 * Checks when the email input of the application form has a red frame, and that a kept address
 * comes back when the form is mounted again. The API is mocked, so a submission can be observed
 * without a request.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';
import { OverlayHost } from '../../../components/Overlay/overlay';
import { api } from '../../../services/api';
import { translationsReady } from '../../../services/translations';
import { renderScreen } from '../../../state/renderScreen';
import { settle } from '../../../state/testStore';
import { ThemeColors } from '../../../theme/palette';
import { ApplyForm } from './ApplyForm';

jest.mock('../../../services/api');
jest.mock('../../../utils/rootToast', () => ({ showRootToast: jest.fn(), showError: jest.fn() }));
beforeAll(() => translationsReady);

const open = () =>
  renderScreen(
    <OverlayHost>
      <ApplyForm id="talk" data={{ kqvId: 'talk' }} defaultEmail="" callBack={() => undefined} />
    </OverlayHost>,
  );
const type = (field: string, text: string) => fireEvent.changeText(screen.getByTestId(field), text);
/**
 * Climbs from the input to the nearest ancestor with a border width, since the frame is drawn by a
 * box around the input and not by the input itself.
 */
function isFramedRed() {
  let box = screen.getByTestId('applicant_email').parent;
  while (box && !StyleSheet.flatten(box.props.style)?.borderWidth) box = box.parent;
  return StyleSheet.flatten(box?.props.style).borderColor === ThemeColors.formError;
}

test('an address is framed in red while it is missing or refused, and not when it is taken up again', async () => {
  open();
  // `defaultEmail` is empty here, so the address counts as missing from the start.
  expect(isFramedRed()).toBe(true);
  type('applicant_name', 'Lin Yue');
  type('applicant_affiliation', 'Haiyun');
  // A malformed address is not marked while typing; only the submission below refuses it.
  type('applicant_email', 'lin@haiyun');
  expect(isFramedRed()).toBe(false);
  await act(async () => void fireEvent.press(screen.getByTestId('submit_request')));
  expect(isFramedRed()).toBe(true);
  expect(api.submitApplication).not.toHaveBeenCalled();
  type('applicant_email', 'lin@haiyun.org');
  expect(isFramedRed()).toBe(false);
  screen.unmount();
  await settle();

  // The first form was neither sent nor given up, so its values are still kept under the same id.
  open();
  fireEvent.press(await screen.findByText('Go On'));
  expect(screen.getByTestId('applicant_email').props.value).toBe('lin@haiyun.org');
  expect(isFramedRed()).toBe(false);
});
