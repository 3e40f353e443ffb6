/*
 * Checks where the two kinds of failure of a password check appear: a lost connection goes to
 * showError and leaves the dialog without a message, while a refusal by the server is written in
 * the dialog.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { api } from '../../../services/api';
import { NETWORK_ERROR, RequestError } from '../../../services/api/http';
import { renderScreen } from '../../../state/renderScreen';
import { showError } from '../../../utils/rootToast';
import { CoursePassWordModal } from './CoursePassWordModal';

jest.mock('../../../services/api');
jest.mock('../../../utils/rootToast', () => ({ showError: jest.fn() }));

test('only what the server says of the password stands below it', async () => {
  const lost = new RequestError(NETWORK_ERROR);
  // The rejections are used up in order, one for each confirm below.
  jest.mocked(api.play).mockRejectedValueOnce(lost).mockRejectedValueOnce(new RequestError('Wrong password', 200));
  renderScreen(<CoursePassWordModal visible courseId="paper" onVerifySuccess={jest.fn()} onPressCancel={jest.fn()} />);
  // The async act waits for the rejected promise and the state it sets, so the expectations see
  // the finished dialog.
  const confirm = () => act(async () => fireEvent(screen.getByTestId('course_password'), 'submitEditing'));
  await confirm();
  expect(screen.queryByText(NETWORK_ERROR)).toBeNull();
  expect(showError).toHaveBeenCalledWith(lost);
  await confirm();
  screen.getByText('Wrong password');
});
