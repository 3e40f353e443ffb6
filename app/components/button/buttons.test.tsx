import { fireEvent, render, screen } from '@testing-library/react-native';
import { lightTap } from '../../platform/haptics';
import { session } from '../../services/session';
import { BottomButtonGroup } from './BottomButtonGroup';
import { CheckBoxWrapper } from './CheckBoxWrapper';
import { FollowBtn } from './FollowBtn';
import { SingleButton } from './SingleButton';

jest.mock('../../navigations/navigation', () => ({ openScene: jest.fn() }));
jest.mock('../../platform/haptics', () => ({ lightTap: jest.fn() }));

test.each([
  ['SingleButton', SingleButton],
  ['FollowBtn', FollowBtn],
])('%s works for members only', (_name, MemberButton) => {
  const follow = jest.fn();
  jest.mocked(lightTap).mockClear();
  const pressAs = (token: string) => {
    session.auth.token = token;
    const { unmount } = render(<MemberButton btnText="Follow" onPressBtn={follow} />);
    fireEvent.press(screen.getByText('Follow'));
    unmount();
  };
  pressAs('');
  expect(follow).not.toHaveBeenCalled();
  expect(lightTap).not.toHaveBeenCalled();
  pressAs('token');
  expect(follow).toHaveBeenCalledTimes(1);
  expect(lightTap).toHaveBeenCalledTimes(1);
});

test('an inactive bar sounds so, and still reports which button was pressed, once for a double tap', () => {
  const submit = jest.fn();
  render(<BottomButtonGroup contents={[{ text: 'Save' }, { text: 'Submit' }]} onPress={submit} />);
  expect(screen.getByRole('button', { name: 'Submit' })).toBeDisabled();
  fireEvent.press(screen.getByText('Submit'));
  fireEvent.press(screen.getByText('Submit'));
  expect(submit.mock.calls).toEqual([[1]]);
});

test('a check box shows what its owner says, not what was pressed', () => {
  const refuse = jest.fn();
  render(<CheckBoxWrapper rightText="Tenth chat" onClick={refuse} />);
  fireEvent.press(screen.getByRole('checkbox'));
  expect(refuse).toHaveBeenCalledTimes(1);
  expect(screen.getByRole('checkbox')).not.toBeChecked();
});
