/*
 * Shows meetups filtered by year and department, with buttons for the search and for the member's
 * own meetups. MeetupHome holds the filter and passes year and departmentIds to MeetupTabList,
 * which also receives the header and the row of years as children. The department panel works on a
 * separate draft, edited, which is copied from the filter on opening and back into it on
 * submitting. The departments offered in the panel are loaded once and tried again on reconnection
 * if there are none.
 */
import { useEffect, useState } from 'react';
import { Text, View } from 'react-native';
import { CommonNavBar } from '../../components/NavBar/CommonNavBar';
import { Picture, type PictureSource } from '../../components/Picture/Picture';
import { PressableOpacity } from '../../components/Pressable/PressableOpacity';
import { useTheme } from '../../context/ThemeManager';
import { useLanguage } from '../../context/useLanguage';
import { authDecorator } from '../../navigations/authDecorator';
import { openScene } from '../../navigations/navigation';
import { api } from '../../services/api';
import { strings } from '../../services/translations';
import type { MeetupDepartment } from '../../state/meetup/meetupRecord';
import { Images } from '../../theme/images';
import { ThemeColors } from '../../theme/palette';
import { createStyles } from '../../theme/styleSheet';
import { nowInChina } from '../../utils/chinaTime';
import { showError } from '../../utils/rootToast';
import { useReconnected } from '../../utils/useReconnected';
import { MeetupTabList } from './MeetupTabList';
import { SelectDepartment } from './SelectDepartment';

/**
 * Wrapped once for the module instead of on every render. The header calls it without arguments,
 * so the press event is not passed on.
 */
const openMine = authDecorator(() => openScene('myMeetup'));

interface HeadButtonProps {
  testID: string;
  icon: PictureSource;
  label: string;
  onPress: () => void;
}
/**
 * The button shows only an icon, so the label is what a screen reader has to announce.
 */
const HeadButton = ({ testID, icon, label, onPress }: HeadButtonProps) => (
  <PressableOpacity testID={testID} accessibilityLabel={label} style={styles.headButton} onPress={onPress}>
    <Picture source={icon} style={styles.icon} />
  </PressableOpacity>
);

const HeaderTopNav = () => (
  <CommonNavBar
    noTintColor
    showShadowStyle={false}
    imageSource={Images.nav.back_white}
    containerStyle={styles.bar}
    rightChild={
      <View style={styles.row}>
        <HeadButton
          testID="meetup_search_icon"
          icon={Images.nav.searchIcon_white}
          label={strings('common.search')}
          onPress={() => openScene('meetupSearch')}
        />
        <HeadButton
          testID="meetup_my_conferences"
          icon={Images.meetup.my_meetup}
          label={strings('meetup.my_conferences')}
          onPress={() => openMine()}
        />
      </View>
    }
  />
);

interface OperatorProps {
  years: readonly number[];
  year: number;
  isFiltered: boolean;
  onPressChangeYear: (year: number) => void;
  showSelectView: () => void;
}

/**
 * The chosen year is marked both for the eye and for screen readers by the same comparison. The
 * test ids count positions instead of naming years, so they stay the same when the years move on.
 */
function MeetUpOperator({ years, year, isFiltered, onPressChangeYear, showSelectView }: OperatorProps) {
  return (
    <View style={[styles.row, styles.operator]}>
      <View accessibilityRole="tablist" style={styles.row}>
        {years.map((one, index) => (
          <PressableOpacity
            key={one}
            testID={`meetup_change_year_${index}`}
            accessibilityRole="tab"
            aria-selected={one === year}
            style={styles.year}
            onPress={() => onPressChangeYear(one)}
          >
            <Text style={[styles.yearText, one === year && styles.chosenYear]}>{one}</Text>
          </PressableOpacity>
        ))}
      </View>
      <View style={styles.space} />
      <HeadButton
        testID="meetup_select_icon"
        icon={isFiltered ? Images.meetup.select : Images.meetup.unselect}
        label={strings('userInfo.department')}
        onPress={showSelectView}
      />
    </View>
  );
}

/**
 * An empty list stands for departments that have not arrived. A failed request goes to showError
 * and leaves the list as it was, so a later reconnection can still fill it.
 */
function useDepartments() {
  const [departments, setDepartments] = useState<readonly MeetupDepartment[]>([]);
  const load = () => void api.getDepartmentsForFilter({}).then((reply) => setDepartments(reply), showError);
  // The `void` in load makes it return undefined, which lets it serve as the effect itself: React
  // would take a returned value for a cleanup function. The empty dependency list runs it on mount
  // only.
  useEffect(load, []);
  // Once departments are there, regaining the connection sends no further request.
  useReconnected(() => {
    if (!departments.length) load();
  });
  return departments;
}

/** Meetups by year, month and department. */
export default function MeetupHome() {
  useTheme();
  const language = useLanguage();
  const departments = useDepartments();
  // The year is read in China time when the screen mounts and then kept, so the tabs do not shift
  // if the screen stays open past the turn of the year.
  const [thisYear] = useState(() => nowInChina().year());
  const [year, setYear] = useState(thisYear);
  const [departmentIds, setDepartmentIds] = useState<readonly string[]>([]);
  /** What is chosen in the open panel, and counts once it is submitted. */
  const [edited, setEdited] = useState<readonly string[]>([]);
  const [isOpen, setOpen] = useState(false);
  // The tabs run from the current year to two years later: a thisYear of 2030 gives 2030, 2031 and
  // 2032. The filter icon follows departmentIds, not edited, so it changes only when a choice
  // takes effect.
  return (
    <View style={styles.screen}>
      <MeetupTabList language={language} year={year} departmentIds={departmentIds}>
        <HeaderTopNav />
        <MeetUpOperator
          years={[0, 1, 2].map((later) => thisYear + later)}
          year={year}
          isFiltered={departmentIds.length > 0}
          onPressChangeYear={setYear}
          showSelectView={() => {
            // The draft starts from the filter in force, so changes left behind by closing the
            // panel without submitting are gone at the next opening.
            setEdited(departmentIds);
            setOpen(true);
          }}
        />
      </MeetupTabList>
      <SelectDepartment
        visible={isOpen}
        language={language}
        departmentList={departments}
        chosen={edited}
        onChange={setEdited}
        hideModal={() => setOpen(false)}
        reset={() => {
          // Clearing the draft and the filter together lifts the filter at once, while the panel
          // stays open.
          setEdited([]);
          setDepartmentIds([]);
        }}
        done={() => {
          // Only here does the draft become the filter. Until then changes in the panel leave the
          // list of meetups alone.
          setDepartmentIds(edited);
          setOpen(false);
        }}
      />
    </View>
  );
}

/**
 * In the style arrays chosenYear comes after yearText, so the year in force replaces its size,
 * line height and colour.
 */
const styles = createStyles({
  screen: { flex: 1, backgroundColor: '$backgroundColor' },
  bar: { backgroundColor: 'transparent' },
  row: { flexDirection: 'row', alignItems: 'center' },
  headButton: { alignItems: 'center', justifyContent: 'center', width: 44, height: 44 },
  icon: { width: 22, height: 22 },
  operator: { height: 48, paddingLeft: 8, paddingRight: 4 },
  year: { justifyContent: 'center', height: 44, paddingHorizontal: 8 },
  yearText: { fontSize: 16, lineHeight: 22, color: 'rgba(255, 255, 255, 0.75)' },
  chosenYear: { fontSize: 24, lineHeight: 30, fontWeight: '600', color: ThemeColors.white },
  space: { flex: 1 },
});
