/*
 * Draws groups of patients as radio rows in a panel that slides down over its parent, with a
 * dimming mask behind it. The parent opens a panel by setting `selectedType`; `drawn` lags behind
 * it on closing, so that the rows stay until the slide has ended. One animated value drives both
 * the mask and the panel. A pressed row is only handed to `onSelectItem`, and the panel closes
 * once the parent clears `selectedType`.
 */
import { useEffect, useState } from 'react';
import { Animated, ScrollView, StyleSheet, Text, useWindowDimensions, View } from 'react-native';
import { useSelector } from 'react-redux';
import { useTheme } from '../../context/ThemeManager';
import { useLanguage } from '../../context/useLanguage';
import { inEitherLanguage } from '../../services/translations/byLanguage';
import { PATIENT_FILTER_TYPE } from '../../state/patientCare/careEnums';
import { tagRows, typeRows } from '../../state/patientCare/patientCounts';
import type { RootState } from '../../state/rootReducer';
import { FontStyles } from '../../theme/fonts';
import { Images } from '../../theme/images';
import { useNativeDriver } from '../../theme/motion';
import { createStyles } from '../../theme/styleSheet';
import { TouchBeside } from '../Modal/TouchBeside';
import { Picture } from '../Picture/Picture';
import { PressableOpacity } from '../Pressable/PressableOpacity';
import { type FilterKind, type PatientGroup, patientGroups, TOTAL } from './patientGroups';

interface Props {
  /** The panel that is open. */
  selectedType?: FilterKind;
  /**
   * Missing means that no type is chosen, and the `TOTAL` row is then marked; `disease` works
   * alike.
   */
  patientType?: PatientGroup;
  disease?: PatientGroup;
  onSelectItem: (group: PatientGroup) => void;
  onClose: () => void;
}

const SLIDE_TIME = 300;
/** The part of the screen's height that the panel takes at most. */
const HIGHEST = 0.468;

/** The panel that slides down over a list of patients to narrow it. */
export function PatientSelectedType({ selectedType, patientType, disease, onSelectItem, onClose }: Props) {
  useTheme();
  const language = useLanguage();
  // In a window 1000 points high this is 468. It is both the panel's greatest height and the
  // distance it slides, so even a full panel starts wholly above the edge.
  const highest = useWindowDimensions().height * HIGHEST;
  const types = useSelector(({ patientCare }: RootState) => patientCare.countPatientTypes);
  const tags = useSelector(({ patientCare }: RootState) => patientCare.countPatientTags);
  // 0 is hidden and 1 is fully down. Kept in state, so that a render does not start the slide
  // afresh.
  const [slide] = useState(() => new Animated.Value(0));
  /** A panel that slides away still shows its rows. */
  const [drawn, setDrawn] = useState(selectedType);
  // Set while rendering, so React renders again with the right rows before it paints. The
  // comparison keeps this from looping, and an undefined `selectedType` leaves the last kind in
  // place.
  if (selectedType && selectedType !== drawn) setDrawn(selectedType);

  const isOpen = Boolean(selectedType);
  const isDrawn = Boolean(drawn);
  // Going straight from one panel to the other changes neither flag, so the rows are swapped
  // without a new slide.
  useEffect(() => {
    if (!isDrawn) return;
    const animation = Animated.timing(slide, { toValue: Number(isOpen), duration: SLIDE_TIME, useNativeDriver });
    animation.start(({ finished }) => {
      // Reopening on the way out stops this animation, so `finished` is false: the panel stays
      // drawn and the next slide goes on from where it was.
      if (finished && !isOpen) setDrawn(undefined);
    });
    return () => animation.stop();
  }, [isDrawn, isOpen, slide]);

  // The hooks stand above this return, because React needs the same ones in every render.
  if (!drawn) return null;
  const chosenId = (drawn === PATIENT_FILTER_TYPE.PatientType ? patientType : disease)?.id ?? TOTAL;
  const row = (group: PatientGroup) => {
    const isChosen = group.id === chosenId;
    return (
      <PressableOpacity
        key={group.id}
        testID={`patient_group_${group.id}`}
        accessibilityRole="radio"
        aria-checked={isChosen}
        style={styles.row}
        onPress={() => onSelectItem(group)}
      >
        <Text numberOfLines={1} style={[styles.name, isChosen && styles.chosen]}>
          {inEitherLanguage(group.name, language)}
        </Text>
        {group.count !== undefined && <Text style={[styles.count, isChosen && styles.chosen]}> ({group.count})</Text>}
        {isChosen && <Picture source={Images.survey.icon_survey_select} style={styles.check} />}
      </PressableOpacity>
    );
  };
  // While the panel slides away it takes no touches, so they reach the list below it.
  return (
    <View pointerEvents={isOpen ? 'auto' : 'none'} style={styles.window}>
      <Animated.View style={[StyleSheet.absoluteFill, styles.mask, { opacity: slide }]} />
      <TouchBeside testID="patient_filter_mask" onTouch={onClose} />
      <Animated.View
        style={[
          styles.panel,
          {
            maxHeight: highest,
            transform: [{ translateY: slide.interpolate({ inputRange: [0, 1], outputRange: [-highest, 0] }) }],
          },
        ]}
      >
        <ScrollView accessibilityRole="radiogroup" bounces={false}>
          {patientGroups(drawn, typeRows(types), tagRows(tags)).map(row)}
        </ScrollView>
      </Animated.View>
    </View>
  );
}

/**
 * `window` clips the panel as long as it lies above the edge. `chosen` comes last in the style
 * arrays, so its colour wins.
 */
const styles = createStyles({
  window: { position: 'absolute', top: 0, right: 0, bottom: 0, left: 0, overflow: 'hidden' },
  mask: { backgroundColor: 'rgba(32, 32, 32, 0.7)' },
  panel: {
    borderBottomLeftRadius: 12,
    borderBottomRightRadius: 12,
    overflow: 'hidden',
    backgroundColor: '$backgroundThirdColor',
  },
  row: { flexDirection: 'row', alignItems: 'center', height: 48, paddingHorizontal: 16 },
  name: { flexShrink: 1, fontSize: 15, lineHeight: 21, color: '$fontColor2' },
  count: { fontSize: 15, lineHeight: 21, color: '$fontColor2' },
  chosen: { ...FontStyles.style.bold, color: '$btnTheme' },
  check: { width: 20, height: 20, marginLeft: 'auto' },
});
