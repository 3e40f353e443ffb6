import { memo, useRef, useState } from 'react';
import { Text, View } from 'react-native';
import { withConsumerComponent } from '../../context/ThemeManager';
import { FORM_CONTROL_TYPE, type FormControlType } from '../../services/constants/controls';
import type { Language } from '../../services/constants/locale';
import { strings } from '../../services/translations';
import { Pictures } from '../../theme/morePictures';
import { ThemeColors } from '../../theme/palette';
import { createStyles, styleVariable } from '../../theme/styleSheet';
import { Picture } from '../Picture/Picture';
import { PressableOpacity } from '../Pressable/PressableOpacity';
import { TextInput, type TextInputHandle } from '../TextInput/TextInput';
import { SelectCover } from './SelectCover';

interface Props {
  type?: FormControlType;
  /** The name under which each change is reported. */
  field?: string;
  /** The value at the start. Another one later, such as a text that was kept, takes the place of what was typed. */
  value?: string;
  required?: boolean;
  placeholder?: string;
  placeholderTextColor?: string;
  onChange?: (field: string | undefined, value: string) => void;
  onFocus?: () => void;
  onBlur?: () => void;
  testID?: string;
  /** The control follows the shown mode by itself; a form whose ground is always dark sets this. */
  isDark?: boolean;
  /** The items of a select: each value with its text by language. */
  options?: Record<string, Partial<Record<Language, string>>>;
  language?: Language;
  /** Lets the form decide, through `controlledValidate`, whether the value is right. */
  useControlledValidate?: boolean;
  controlledValidate?: boolean;
}

/** A boxed control that is framed in red while it is required and empty, and reports its value without outer blanks. */
function FormControl({
  type = FORM_CONTROL_TYPE.input,
  field,
  value: firstValue = '',
  required,
  placeholder,
  placeholderTextColor,
  onChange,
  onFocus,
  onBlur,
  testID,
  isDark,
  options,
  language = 'en',
  useControlledValidate,
  controlledValidate,
}: Props) {
  const input = useRef<TextInputHandle>(null);
  const [value, setValue] = useState(firstValue);
  const [given, setGiven] = useState(firstValue);
  if (firstValue !== given) {
    setGiven(firstValue);
    if (firstValue !== value.trim()) setValue(firstValue);
  }
  const [focused, setFocused] = useState(false);
  const isValid = useControlledValidate ? controlledValidate : value.trim() !== '';

  const change = (next = '') => {
    setValue(next);
    onChange?.(field, next.trim());
  };
  const boxStyle = [styles.box, focused && styles.focused, required && !isValid && styles.wrong];
  const focusHandlers = {
    onFocus: () => {
      setFocused(true);
      onFocus?.();
    },
    onBlur: () => {
      setFocused(false);
      onBlur?.();
    },
  };

  if (type === FORM_CONTROL_TYPE.select) {
    const choices = [
      { label: placeholder ?? '', value: '' },
      ...Object.entries(options ?? {}).map(([key, texts]) => ({ label: texts[language] ?? '', value: key })),
    ];
    const chosen = choices.find((choice) => choice.value === value);
    return (
      <View style={boxStyle}>
        <Text numberOfLines={1} style={[styles.text, styles.chosen, !value && styles.placeholder]}>
          {chosen?.label}
        </Text>
        <Picture source={Pictures.opportunityIconDownArrow} style={styles.arrow} />
        <SelectCover label={placeholder} choices={choices} selected={value} onSelect={change} {...focusHandlers} />
      </View>
    );
  }

  if (!(type in FORM_CONTROL_TYPE)) return null;

  const multiline = type === FORM_CONTROL_TYPE.textarea;
  return (
    <View style={boxStyle}>
      <TextInput
        {...focusHandlers}
        ref={input}
        testID={testID}
        value={value}
        multiline={multiline}
        placeholder={placeholder}
        placeholderTextColor={
          placeholderTextColor ?? (isDark ? ThemeColors.darkFont4 : styleVariable('$grayDarkFont4'))
        }
        selectionColor={isDark ? ThemeColors.btnBlue : styleVariable('$btnTheme')}
        underlineColorAndroid="transparent"
        style={[styles.text, multiline && styles.textarea]}
        onChangeText={change}
      />
      {!multiline && value !== '' && (
        <PressableOpacity
          testID={testID && `${testID}_clear`}
          accessibilityLabel={strings('common.clear')}
          hitSlop={4}
          style={styles.clear}
          onPress={() => {
            change('');
            input.current?.focus();
          }}
        >
          <Picture source={Pictures.closeCircleGrey} style={styles.icon} />
        </PressableOpacity>
      )}
    </View>
  );
}

export const ValidatorFormControl = memo(withConsumerComponent(FormControl));

const styles = createStyles({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    borderWidth: 0.5,
    borderColor: '$borderTransparent',
    borderRadius: 4,
    backgroundColor: '$backgroundThirdColor',
  },
  focused: { borderColor: '$borderThemeColor' },
  wrong: { borderColor: ThemeColors.formError },
  text: {
    flex: 1,
    minWidth: 0,
    minHeight: 36,
    paddingVertical: 8,
    paddingHorizontal: 12,
    borderRadius: 4,
    color: '$fontColor2',
  },
  textarea: { height: 100, textAlignVertical: 'top' },
  chosen: { lineHeight: 20, paddingRight: 36 },
  placeholder: { color: '$grayDarkFont4' },
  arrow: { position: 'absolute', top: 10, right: 12, width: 16, height: 16 },
  clear: { alignItems: 'center', justifyContent: 'center', width: 36, height: 36 },
  icon: { width: 16, height: 16 },
});
