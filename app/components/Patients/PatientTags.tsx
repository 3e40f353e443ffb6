/*
 * Draws the small labels that patient rows share: the type, the application and a disease group.
 * Each label turns a raw value of the record into text by itself, so the rows pass the value on
 * unchecked. A missing type or disease draws nothing, whereas a missing channel still gets a
 * label.
 */
import { memo } from 'react';
import { Text, useWindowDimensions, View } from 'react-native';
import { useTheme } from '../../context/ThemeManager';
import { useLanguage } from '../../context/useLanguage';
import { inEitherLanguage } from '../../services/translations/byLanguage';
import { PATIENT_TYPE_MAP } from '../../state/patientCare/careEnums';
import type { DiseaseTag, PatientType } from '../../state/patientCare/patientRecords';
import { ThemeColors } from '../../theme/palette';
import { createStyles } from '../../theme/styleSheet';

/** What kind of patient it is; nothing for a kind that this version does not know. */
export function PatientTypeTag({ type }: { type?: PatientType }) {
  useTheme();
  const language = useLanguage();
  // The second `?.` covers a type that the map lacks: the name is then undefined and no empty
  // label is left.
  const name = type && PATIENT_TYPE_MAP[type]?.[language];
  return name ? <Text style={[styles.tag, styles.type]}>{name}</Text> : null;
}

/**
 * `name` is both the text shown and, for the first entry, the value that a record's channel is
 * compared with. Rewording it changes which patients match.
 */
const CHANNELS = {
  headacheApplication: { name: 'Brenvale', color: '#7C9CFF' },
  other: { name: 'Morvent健康', color: '#47C690' },
};

/** Through which application the patient has come. */
export function ChannelTag({ channel }: { channel?: string }) {
  const { headacheApplication, other } = CHANNELS;
  // The match is exact; an undefined or unknown channel falls to `other`.
  const { name, color } = channel === headacheApplication.name ? headacheApplication : other;
  return <Text style={[styles.tag, { backgroundColor: color }]}>{name}</Text>;
}

/** Beside it there is room for a button. */
const BESIDE = 120;

/** One of the disease groups that a patient is in. */
export const DiseaseTagItem = memo(function DiseaseTagItem({ item }: { item?: DiseaseTag | null }) {
  useTheme();
  const language = useLanguage();
  // In a window 375 points wide a tag gets at most 255, and a longer name is cut with an ellipsis.
  const { width } = useWindowDimensions();
  if (!item) return null;
  return (
    <View style={[styles.disease, { maxWidth: width - BESIDE }]}>
      <Text numberOfLines={1} style={styles.diseaseName}>
        {inEitherLanguage(item.TagName, language)}
      </Text>
    </View>
  );
});

const styles = createStyles({
  tag: {
    paddingHorizontal: 6,
    borderRadius: 3,
    overflow: 'hidden',
    fontSize: 11,
    lineHeight: 18,
    color: ThemeColors.white,
  },
  type: { backgroundColor: '$btnTheme' },
  disease: { paddingHorizontal: 6, borderWidth: 0.5, borderRadius: 3, borderColor: '$iconColor' },
  diseaseName: { fontSize: 12, lineHeight: 18, color: '$fontColor2' },
});
