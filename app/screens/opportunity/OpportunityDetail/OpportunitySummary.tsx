/*
 * Shows a titled text and, when translation props are given, a switch between the original and its
 * translation. The switch only reports what the member wants; this component decides what can be
 * shown. A translation that is wanted but has not arrived leaves the original in place.
 */
import { useState } from 'react';
import { Text, View } from 'react-native';
import { CustomHyperlink } from '../../../components/Translate/CustomHyperlink';
import { useTheme } from '../../../context/ThemeManager';
import { FontStyles } from '../../../theme/fonts';
import { createStyles } from '../../../theme/styleSheet';
import { OpportunitySummaryTranslate, type SummaryTranslateProps } from './OpportunitySummaryTranslate';

interface Props {
  title: string;
  text: string;
  /** Without these no translation is offered. */
  translateParams?: SummaryTranslateProps;
}

/** The introduction of an opportunity, as it was written or translated. */
export function OpportunitySummary({ title, text, translateParams }: Props) {
  useTheme();
  // Records the wish, not what is on the screen. It stays true while the request runs, so the
  // translation appears by itself once it arrives.
  const [isWanted, setWanted] = useState(false);
  const translation = translateParams?.translationObj?.[translateParams.language];
  // Falsy unless the translation is both wanted and there. The switch gets this value and not the
  // wish, so a second press during the wait asks for the translation again instead of cancelling
  // it.
  const shownTranslation = isWanted && translation;
  return (
    <View style={styles.section}>
      <View style={styles.heading}>
        <Text accessibilityRole="header" style={styles.title}>
          {title}
        </Text>
        {translateParams && (
          <OpportunitySummaryTranslate
            {...translateParams}
            viewOriginal={Boolean(shownTranslation)}
            pressCallback={setWanted}
          />
        )}
      </View>
      <CustomHyperlink>
        <Text selectable style={styles.text}>
          {shownTranslation || text}
        </Text>
      </CustomHyperlink>
    </View>
  );
}

const styles = createStyles({
  section: { gap: 12, marginTop: 24 },
  heading: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  title: { flexShrink: 1, ...FontStyles.style.bold, fontSize: 18, lineHeight: 24, color: '$fontColor2' },
  text: { fontSize: 14, lineHeight: 22, textAlign: 'justify', color: '$commonDarkFont2' },
});
