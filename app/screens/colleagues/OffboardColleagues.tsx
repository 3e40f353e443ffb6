/*
 * Builds the form for removing a colleague: a warning with the name, the list of reasons and a
 * field for a note. The reasons come from the store, while the choice and the note live in
 * useKeptForm, under a key made for this colleague. EditorPage gets the rest of that form along
 * with save, and canSave depends on the reason check.
 */
import { Text, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { EditorPage } from '../../components/Form/EditorPage';
import { useKeptForm } from '../../components/Form/useKeptForm';
import { Picture } from '../../components/Picture/Picture';
import { isReasonSound, noReason, noteOf, ReasonView } from '../../components/Report/ReasonView';
import { useTheme } from '../../context/ThemeManager';
import { useLanguage } from '../../context/useLanguage';
import { strings } from '../../services/translations';
import { inEitherLanguage } from '../../services/translations/byLanguage';
import { getOffBoardMemberReasons, offboardMember } from '../../state/colleagues/actions';
import type { Colleague } from '../../state/colleagues/colleague';
import { ask } from '../../state/requests';
import type { RootState } from '../../state/rootReducer';
import { Images } from '../../theme/images';
import { createStyles } from '../../theme/styleSheet';
import { useBeforePaint } from '../../utils/useBeforePaint';
import { useReconnected } from '../../utils/useReconnected';

/**
 * One limit for the check, the input and the placeholder text, so that the three cannot disagree.
 */
const LONGEST_NOTE = 500;

/** Takes a colleague out of the hospital, for a reason. */
export default function OffboardColleagues({ item }: { item: Colleague }) {
  useTheme();
  const language = useLanguage();
  const dispatch = useDispatch();
  const reasons = useSelector((state: RootState) => state.colleagues.offboardReasonList);
  // The MemberId in the key keeps what was entered for one colleague apart from what was entered
  // for another.
  const { values, change, ...form } = useKeptForm(`offboard.${item.MemberId}`, noReason);

  const loadReasons = () => void dispatch(getOffBoardMemberReasons());
  // Fetches on each opening, even when the store still has reasons from before.
  useBeforePaint(loadReasons);
  useReconnected(() => {
    // With reasons in the store a new connection changes nothing; with none, the earlier fetch
    // brought nothing, so it is repeated.
    if (!reasons.length) loadReasons();
  });

  // Hands the result of ask on to EditorPage instead of dropping it, as loadReasons does with its
  // own. The note goes through noteOf and is not read from values directly.
  const save = () =>
    ask(dispatch, offboardMember({ item, OffBoardReason: values.reason, OffBoardNote: noteOf(values) }));
  return (
    <EditorPage
      {...form}
      title={strings('colleagues.offboard_reason')}
      saveText={strings('colleagues.offboard')}
      canSave={isReasonSound(values, LONGEST_NOTE)}
      save={save}
    >
      <View style={styles.head}>
        <Picture source={Images.patientCare.toast_warning} style={styles.warning} />
        <Text style={styles.who}>
          {`${strings('colleagues.offboard')} `}
          <Text style={styles.name}>{inEitherLanguage(item.DisplayName, language)}</Text>
        </Text>
        <Text style={styles.tip}>{strings('colleagues.offboard_tip')}</Text>
      </View>
      <ReasonView
        reasons={reasons.map(({ Type, DisplayText }) => ({
          name: Type,
          text: inEitherLanguage(DisplayText, language),
        }))}
        entered={values}
        onChange={change}
        longestNote={LONGEST_NOTE}
        notePlaceholder={strings('colleagues.offboardReason', { num: LONGEST_NOTE })}
        listStyle={styles.reasons}
        noteStyle={styles.note}
      />
    </EditorPage>
  );
}

const styles = createStyles({
  head: { alignItems: 'center', paddingVertical: 24, paddingHorizontal: 32 },
  warning: { width: 48, height: 48 },
  who: { marginTop: 16, fontSize: 16, lineHeight: 22, textAlign: 'center', color: '$fontColor2' },
  name: { fontWeight: 'bold' },
  tip: { marginTop: 8, fontSize: 13, lineHeight: 18, textAlign: 'center', color: '$grayDarkFont3' },
  reasons: {
    marginHorizontal: 16,
    borderWidth: 0.5,
    borderColor: '$borderColor2',
    borderRadius: 8,
    overflow: 'hidden',
  },
  note: { marginVertical: 12, marginHorizontal: 16, borderRadius: 8, overflow: 'hidden' },
});
