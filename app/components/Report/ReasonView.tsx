import { type StyleProp, View, type ViewStyle } from 'react-native';
import { createStyles } from '../../theme/styleSheet';
import { lengthOf } from '../../utils/texts';
import { StaticTextInput } from '../Comment/StaticTextInput';
import { ReportRow } from './ReportRow';

/** The one reason that asks for a note. */
const OTHER = 'Other';

/** What is entered, and what the form of it begins with. */
export const noReason = { reason: '', note: '' };
type Entered = typeof noReason;

/** A note that was typed before another reason was chosen is not sent. */
export const noteOf = ({ reason, note }: Entered) => (reason === OTHER ? note : '');

/** A reason is chosen, and its note is not too long. */
export const isReasonSound = (entered: Entered, longestNote: number) =>
  entered.reason !== '' && !lengthOf(noteOf(entered), longestNote).isTooLong;

interface Props {
  reasons: readonly { name: string; text: string }[];
  entered: Entered;
  onChange: (fields: Partial<Entered>) => void;
  longestNote: number;
  notePlaceholder: string;
  listStyle?: StyleProp<ViewStyle>;
  noteStyle?: StyleProp<ViewStyle>;
}

/** Asks for one of several reasons, and for a note where it is another one. */
export const ReasonView = ({ reasons, entered, onChange, ...props }: Props) => (
  <>
    <View accessibilityRole="radiogroup" style={props.listStyle}>
      {reasons.map(({ name, text }, index) => (
        <ReportRow
          key={name}
          data={{ isChecked: name === entered.reason }}
          rightText={text}
          noBorder={index === reasons.length - 1}
          onPress={() => onChange({ reason: name })}
        />
      ))}
    </View>
    {entered.reason === OTHER && reasons.length > 0 && (
      <View style={[styles.note, props.noteStyle]}>
        <StaticTextInput
          isShowInput
          isEditAble
          MAX_TEXT_LENGTH={props.longestNote}
          postText={entered.note}
          placeholder={props.notePlaceholder}
          onChangeText={(note) => onChange({ note })}
        />
      </View>
    )}
  </>
);

const styles = createStyles({ note: { marginTop: 12 } });
