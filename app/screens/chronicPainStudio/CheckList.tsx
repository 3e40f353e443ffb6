/*
 * Shows what is still to be done, from two sources. The counts come in as props and become rows
 * that open the matching list, while the consultations under way are fetched here by a hook and
 * drawn above the rows. Rows with a count of zero are left out. What stands below the title
 * depends on three things: whether the practice takes patients, whether its counts are known, and
 * whether consultations are under way.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { Text, View } from 'react-native';
import { Placeholder, PlaceholderLine } from '../../components/CustomPlaceholder/Placeholder';
import { ListFooterComponent } from '../../components/List/ListFooterComponent';
import { Picture } from '../../components/Picture/Picture';
import { PressableOpacity } from '../../components/Pressable/PressableOpacity';
import { useTheme } from '../../context/ThemeManager';
import { useLanguage } from '../../context/useLanguage';
import { openScene } from '../../navigations/navigation';
import { analytics } from '../../services/analytics';
import { api } from '../../services/api';
import { LIST_PAGE_STATUS } from '../../services/constants/lists';
import { strings } from '../../services/translations';
import type { ToDoNumbers } from '../../state/chronicPain/actions';
import type { DiagnosisOrder } from '../../state/edChoose/expertDiagnosis';
import { CONSULTATION_STATUS } from '../../state/patientCare/careEnums';
import { FontStyles } from '../../theme/fonts';
import { Images } from '../../theme/images';
import { createStyles } from '../../theme/styleSheet';
import { ExpertConsultations } from './ExpertConsultations';

interface Props extends ToDoNumbers {
  /**
   * May be missing until it has been counted. Its row then counts as 0 and is left out.
   */
  todayNewPatientNumber?: number;
  loadingToDoList: boolean;
  /**
   * Matters only while `patientCareEnabled` is true; `content` does not look at it otherwise.
   */
  hasToDoNumbers: boolean;
  /** Asks for the numbers again. */
  onRetry: () => void;
  /**
   * For visitors, no expert consultations are asked for or shown.
   */
  isVisitor: boolean;
  patientCareEnabled: boolean;
}

interface ToDo {
  number: number;
  /**
   * Also goes to analytics when the row is tapped. Two rows can share it, and `tips` tells them
   * apart on the screen.
   */
  text: string;
  /** A remark after the label. */
  tips?: string;
  open: () => void;
}

const status = CONSULTATION_STATUS.InProgress;

/**
 * Built anew at each render, so that labels and counts are the current ones. The order here is the
 * order on the screen. Pending rows open page 1 of their list, rows in progress page 2 together
 * with `status`.
 */
const toDosOf = (numbers: Props): ToDo[] => [
  {
    number: numbers.waitingNumber,
    text: strings('chronicPain.pending'),
    tips: strings('chronicPain.consultationTips'),
    open: () => openScene('myConsultations', { initialPage: 1 }),
  },
  {
    number: numbers.inProgressNumber,
    text: strings('chronicPain.consulting'),
    tips: strings('chronicPain.consultationTips'),
    open: () => openScene('myConsultations', { initialPage: 2, status }),
  },
  {
    number: numbers.phoneWaitingNumber,
    text: strings('chronicPain.pending'),
    tips: strings('chronicPain.phoneTips'),
    open: () => openScene('phoneConsultations', { initialPage: 1 }),
  },
  {
    number: numbers.phoneInProgressNumber,
    text: strings('chronicPain.consulting'),
    tips: strings('chronicPain.phoneTips'),
    open: () => openScene('phoneConsultations', { initialPage: 2, status }),
  },
  {
    number: numbers.todayNewPatientNumber ?? 0,
    text: strings('patient.today_registration_count'),
    open: () => openScene('patientCheckInList'),
  },
];

/** The expert diagnoses that are under way. They are asked for each time the studio comes into sight or goes out of it. */
function useOngoingConsultations(isVisitor: boolean) {
  const isFocused = useIsFocused();
  // Keeps the last good answer while the next request runs, so the list does not vanish when the
  // studio comes back into sight.
  const [list, setList] = useState<readonly DiagnosisOrder[]>([]);
  useEffect(() => {
    if (isVisitor) return undefined;
    // Belongs to this run of the effect. When the focus changes before the answer is there, the
    // cleanup sets it to false, and the late answer cannot overwrite that of a newer request.
    let isNewest = true;
    // An answer without a list counts as an empty one, and empty entries are dropped, so that
    // `ongoing.length` counts real orders.
    api
      .getOngoingConsultationList()
      .then((reply) => isNewest && setList((reply?.List ?? []).filter(Boolean)))
      // What is known stays; the next look at the studio asks again.
      .catch(() => undefined);
    return () => {
      isNewest = false;
    };
  }, [isVisitor, isFocused]);
  // The state is not cleared when the user becomes a visitor, so a list fetched earlier must be
  // held back here.
  return isVisitor ? [] : list;
}

const RowShapes = () => (
  <View style={[styles.card, styles.rows]}>
    <PlaceholderLine width="60%" height={16} style={styles.line} />
    <PlaceholderLine width="45%" height={16} style={styles.line} />
  </View>
);

/** What waits for the doctor, with its numbers. */
export function CheckList(props: Props) {
  useTheme();
  useLanguage();
  const { loadingToDoList, hasToDoNumbers, onRetry, isVisitor, patientCareEnabled } = props;
  const ongoing = useOngoingConsultations(isVisitor);
  // With nobody pending, two in progress and one waiting by phone, two rows remain. Their test ids
  // count the remaining rows, so the one in progress is `studio_todo_0`.
  const toDos = toDosOf(props).filter(({ number }) => number > 0);
  const open = ({ text, open: openList }: ToDo) => {
    analytics.onWrapperAttrEvent('tap_stud_todo_list', text);
    openList();
  };

  // Is `false` when no count is above zero, which React draws as nothing. The key joins label and
  // tips because the phone rows repeat the labels of the others.
  const rows = toDos.length > 0 && (
    <View style={[styles.card, styles.rows]}>
      {toDos.map((toDo, index) => (
        <PressableOpacity
          key={`${toDo.text}${toDo.tips}`}
          testID={`studio_todo_${index}`}
          style={[styles.row, index > 0 && styles.divided]}
          onPress={() => open(toDo)}
        >
          <Text numberOfLines={1} style={styles.text}>
            {toDo.text}
            <Text style={styles.tips}>{toDo.tips}</Text>
          </Text>
          <Text style={styles.number}>{toDo.number}</Text>
          <Picture source={Images.patientCare.icon_enter} style={styles.arrow} />
        </PressableOpacity>
      ))}
    </View>
  );
  const content = () => {
    // Without the numbers, the list must not say that everything is done.
    if (patientCareEnabled && !hasToDoNumbers) {
      if (loadingToDoList) return <Placeholder animate="fade" shapes={<RowShapes />} />;
      // Some counts may be there although others are not: with 3 waiting and no count of new
      // patients, the row with the 3 stays above the retry.
      return (
        <>
          {rows}
          <View style={styles.card}>
            <ListFooterComponent status={LIST_PAGE_STATUS.FAILED} onRefresh={onRetry} />
          </View>
        </>
      );
    }
    // When consultations are under way but no count is above zero, `rows` is `false` and nothing
    // follows them; the empty card would contradict the consultations above. A closed practice
    // without consultations gets the empty card whatever its counts are.
    if (ongoing.length || (patientCareEnabled && toDos.length)) return rows;
    return (
      <View style={[styles.card, styles.empty]}>
        <Picture source={Images.chronicPain.empty_checkList} style={styles.picture} />
        <Text style={styles.emptyText}>{strings('chronicPain.empty_checkList')}</Text>
      </View>
    );
  };
  return (
    <View style={styles.module}>
      <Text accessibilityRole="header" style={styles.title}>
        {strings('chronicPain.check_list')}
      </Text>
      {ongoing.length > 0 && <ExpertConsultations list={ongoing} />}
      {content()}
    </View>
  );
}

/**
 * A placeholder line takes 18 + 16 + 18 = 52 points, the height of `row`, so rows keep their
 * height when the numbers replace the shapes.
 */
const styles = createStyles({
  module: { marginTop: 20, marginHorizontal: 16 },
  title: { ...FontStyles.style.bold, fontSize: 18, lineHeight: 24, color: '$fontColor' },
  card: { marginTop: 12, borderRadius: 12, backgroundColor: '$backgroundThirdColor' },
  rows: { paddingHorizontal: 16 },
  line: { marginVertical: 18 },
  row: { flexDirection: 'row', alignItems: 'center', height: 52 },
  divided: { borderTopWidth: 0.5, borderTopColor: '$borderColor2' },
  text: { flex: 1, fontSize: 15, lineHeight: 21, color: '$fontColor' },
  tips: { fontSize: 13, color: '$grayDarkFont3' },
  number: { marginHorizontal: 8, ...FontStyles.style.bold, fontSize: 18, lineHeight: 24, color: '$themeColor' },
  arrow: { width: 16, height: 16 },
  empty: { alignItems: 'center', paddingVertical: 24 },
  picture: { width: 120, height: 96 },
  emptyText: { marginTop: 12, fontSize: 14, lineHeight: 20, color: '$grayDarkFont3' },
});
