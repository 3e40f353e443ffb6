/*
 * Draws the bottom row of an application's card, with the status on the left and the day of
 * sending on the right. The status name, which is the same in both languages, picks the icon and
 * the colour, while the text shown comes from DisplayText in the reader's language. The indicator
 * is exported on its own and needs no application, only the status and its texts.
 */
import { Text, View } from 'react-native';
import { Picture } from '../../../components/Picture/Picture';
import { useTheme } from '../../../context/ThemeManager';
import type { Language } from '../../../services/constants/locale';
import { inEitherLanguage, type NameByLanguage } from '../../../services/translations/byLanguage';
import type { Application } from '../../../state/opportunity/application';
import { FontStyles } from '../../../theme/fonts';
import { statusIcons } from '../../../theme/opportunityPictures';
import { createStyles } from '../../../theme/styleSheet';
import { formatDay } from '../../../utils/datePatterns';

interface IndicatorProps {
  status?: string;
  statusText?: NameByLanguage;
  language: Language;
}

/**
 * Keyed by the Name of a status, never by its translated text. The type promises a string for any
 * key, but a name that is not listed gives undefined, which is why the indicator checks for it.
 */
const colors: Record<string, string> = {
  New: '#FF4110',
  InProgress: '#07BFE3',
  OfferMade: '#FFBA15',
  RepDeclined: '#A65A6D',
  OfferDeclined: '#A39551',
  ApplicantWithdrawn: '#8C8C8C',
  OfferAccepted: '#008086',
};

/** How an application stands. A status that is not known here shows its name alone. */
export function StatusIndicator({ status = '', statusText, language }: IndicatorProps) {
  // The cast only satisfies the type checker. A name without an icon gives undefined here, and the
  // text then stands without a picture.
  const icon = statusIcons[status as keyof typeof statusIcons];
  // Looked up apart from the icon, so a status may have one without the other. Without a colour
  // the grey of statusText stays.
  const color = colors[status];
  return (
    <View style={styles.status}>
      {icon && <Picture source={icon} style={styles.icon} />}
      <Text numberOfLines={1} style={[styles.statusText, color !== undefined && { color }]}>
        {inEitherLanguage(statusText, language)}
      </Text>
    </View>
  );
}

/** The last line of an application's card: its status, and when it was sent. */
export function OpportunityCardBottom({ item, language }: { item: Application; language: Language }) {
  useTheme();
  return (
    <View style={styles.row}>
      <StatusIndicator status={item.Status?.Name} statusText={item.Status?.DisplayText} language={language} />
      <Text style={styles.date}>{formatDay(item.SubmitDate, language)}</Text>
    </View>
  );
}

/**
 * Both the status and its text may shrink, while the date may not: a long status is cut to one
 * line and the date keeps its full width.
 */
const styles = createStyles({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: 48,
    paddingHorizontal: 16,
  },
  status: { flexShrink: 1, flexDirection: 'row', alignItems: 'center', marginRight: 12 },
  icon: { width: 16, height: 16, marginRight: 5 },
  statusText: { ...FontStyles.style.bold, flexShrink: 1, fontSize: 13, lineHeight: 18, color: '$grayDarkFont3' },
  date: { fontSize: 13, lineHeight: 18, color: '$grayDarkFont3' },
});
