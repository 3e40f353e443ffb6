/*
 * Draws a colleague's position as a single line of text, which positionLine puts together for the
 * given language.
 */
import { Text } from 'react-native';
import { useTheme } from '../../context/ThemeManager';
import type { Language } from '../../services/constants/locale';
import { createStyles } from '../../theme/styleSheet';
import { positionLine } from './memberTexts';

interface Props {
  /**
   * Taken from positionLine itself, so the two cannot drift apart.
   */
  data: Parameters<typeof positionLine>[0];
  language: Language;
}

/** Where in the hospital a colleague works, and as what. */
export function ColleaguesDescInfo({ data, language }: Props) {
  useTheme();
  return (
    <Text numberOfLines={1} style={styles.text}>
      {positionLine(data, language)}
    </Text>
  );
}

/**
 * The minimum height equals the line height, so an empty position still keeps its line.
 */
const styles = createStyles({ text: { minHeight: 18, fontSize: 13, lineHeight: 18, color: '$commonDarkFont2' } });
