/*
 * Lists the specialties an opportunity asks for, or one general text when it includes all of them.
 * The text is first laid out in full and its height measured; if it takes more than one line, it
 * is cut to one and a button to expand or retract it appears.
 */
import { useState } from 'react';
import { Text, View } from 'react-native';
import { PressableOpacity } from '../../../components/Pressable/PressableOpacity';
import { useTheme } from '../../../context/ThemeManager';
import type { Language } from '../../../services/constants/locale';
import { strings } from '../../../services/translations';
import { inEitherLanguage } from '../../../services/translations/byLanguage';
import type { OpportunityDetail } from '../../../state/opportunity/opportunitySummary';
import { OpportunityPictures } from '../../../theme/opportunityPictures';
import { createStyles } from '../../../theme/styleSheet';
import { OpportunityDetailCommonCard } from './DetailCards';

interface Props {
  data: OpportunityDetail;
  language: Language;
}

/** Between the heights of one line and of two. */
const ONE_LINE = 30;

/** Whom an opportunity is for. A long list shows its first line until more is wanted. */
export function OpporDetailSpecialties({ data: { IncludeAllSpecialties, Specialties }, language }: Props) {
  useTheme();
  // Goes from false to true and never back. Once cut, the text measures only one line, so
  // resetting this from the height would undo the cut and start the measuring again.
  const [isLong, setLong] = useState(false);
  const [isExpanded, setExpanded] = useState(false);
  // `flatMap` with an empty array drops specialties without a name, so "A", nothing and "B" become
  // "A | B" with no stray separator.
  const names = Specialties?.flatMap((specialty) => inEitherLanguage(specialty?.Name, language) || []).join(' | ');
  return (
    <OpportunityDetailCommonCard
      titleImgSource={OpportunityPictures.opportunity_professional}
      itemTitle={strings('opportunity.specialty_require')}
      containerStyle={styles.card}
    >
      <View
        onLayout={({ nativeEvent }) => {
          // With a line height of 20, one line measures 20 and stays below the limit of 30, while
          // two measure 40 and exceed it.
          if (nativeEvent.layout.height > ONE_LINE) setLong(true);
        }}
      >
        <Text numberOfLines={isLong && !isExpanded ? 1 : undefined} style={styles.names}>
          {IncludeAllSpecialties ? strings('feeds.specialties_all') : names}
        </Text>
      </View>
      {isLong && (
        <PressableOpacity hitSlop={8} style={styles.more} onPress={() => setExpanded(!isExpanded)}>
          <Text style={styles.moreText}>{isExpanded ? strings('feeds.retract') : strings('feeds.expand')}</Text>
        </PressableOpacity>
      )}
    </OpportunityDetailCommonCard>
  );
}

/**
 * The limit `ONE_LINE` depends on the line height of `names`; change them together.
 */
const styles = createStyles({
  card: { marginTop: 28 },
  names: { fontSize: 14, lineHeight: 20, color: '$fontColor2' },
  more: { alignSelf: 'flex-start' },
  moreText: { fontSize: 14, lineHeight: 20, color: '$themeColor' },
});
