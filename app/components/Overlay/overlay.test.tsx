import { act, render, screen } from '@testing-library/react-native';
import { memo } from 'react';
import { Text } from 'react-native';
import { emitCurrentModeChanged, ThemeManager, useTheme } from '../../context/ThemeManager';
import { THEME_SETTING_ENUMS } from '../../services/constants/theme';
import { renderScreen } from '../../state/renderScreen';
import { createStyles } from '../../theme/styleSheet';
import { RootToast } from '../Toast/RootToast';
import { leaveOverlays, OverlayHost, showOverlay } from './overlay';
import { showPopUp } from './showPopUp';

test('a pop-up goes with the member who saw it and tells its owner; a message stays to be read', () => {
  const handleClose = jest.fn();
  render(<OverlayHost>{null}</OverlayHost>);
  act(() => {
    showPopUp(() => <Text>Welcome</Text>, { handleClose });
    RootToast.show('No network');
  });
  expect(screen.getByText('Welcome')).toBeTruthy();
  act(leaveOverlays);
  expect([screen.queryByText('Welcome'), handleClose.mock.calls.length]).toEqual([null, 1]);
  expect(screen.getByText('No network')).toBeTruthy();
});

test('what is open while the mode changes takes the new colours, down to the parts drawn for their own reasons', () => {
  const styles = createStyles({ text: { color: '$fontColor' } });
  const Deep = memo(function Deep() {
    useTheme();
    return <Text style={styles.text}>Deep</Text>;
  });
  const Question = () => (
    <>
      <Text style={styles.text}>Question</Text>
      <Deep />
    </>
  );
  renderScreen(
    <OverlayHost>
      <ThemeManager>{null}</ThemeManager>
    </OverlayHost>,
  );
  const colours = () => ['Question', 'Deep'].map((text) => screen.getByText(text).props.style.color);
  act(() => void showOverlay(<Question />));
  const before = colours();
  act(() => emitCurrentModeChanged('dark', THEME_SETTING_ENUMS.On));
  const [question, deep] = colours();
  expect(question).toBe(deep);
  expect(before).not.toContain(question);
});
