/*
 * Lists ready-made phrases in a scrolling panel and hands the text of a tapped one to the caller.
 * The caller owns the list: choosing and removing are reported through callbacks, and a removed
 * phrase goes once a new phraseList arrives. A custom phrase can also be swiped to uncover a
 * delete button. The one piece of state kept here is whether the dialog for a new phrase is open,
 * and asyncModal passes each change of it on to the caller.
 */
import { useState } from 'react';
import { FlatList, Pressable, Text } from 'react-native';
import { useTheme } from '../../context/ThemeManager';
import { analytics } from '../../services/analytics';
import { strings } from '../../services/translations';
import { inEitherLanguage } from '../../services/translations/byLanguage';
import { PHRASE_SOURCE } from '../../state/chat/chatConstants';
import type { QuickPhrase } from '../../state/patientMessages/careChat';
import { ThemeColors } from '../../theme/palette';
import { createStyles } from '../../theme/styleSheet';
import { DimmingPressable } from '../Pressable/PressableOpacity';
import { SwipeableRow } from '../SwipeComponent/SwipeableRow';
import { CreatePhrase } from './CreatePhrase';

/**
 * Shared by the row style and getItemLayout. The list trusts these numbers and does not measure
 * the rows, so a row of another height would put its scroll positions out.
 */
const ROW_HEIGHT = 50;
/**
 * How far a row slides and how wide the button beneath it is. Using one value for both uncovers
 * the whole button and nothing beside it.
 */
const OPEN_WIDTH = 82;

interface Props {
  phraseList: readonly QuickPhrase[];
  canAddPhrase: boolean;
  language: 'en' | 'zh';
  onPressPhrase: (text: string) => void;
  onRemovePhrase: (id: string) => void;
  /** Tells whether the panel's own dialog is open. */
  asyncModal: (isOpen: boolean) => void;
}

/** The phrases that a doctor has at hand; own ones can be swiped aside and deleted. */
export function ChatAccessory({ phraseList, canAddPhrase, language, asyncModal, ...handlers }: Props) {
  useTheme();
  const { onPressPhrase, onRemovePhrase } = handlers;
  const [isCreating, setCreating] = useState(false);
  // Opening and closing both go through here, so the caller's idea of the dialog and the local
  // state cannot drift apart.
  const showCreate = (isOpen: boolean) => {
    asyncModal(isOpen);
    setCreating(isOpen);
  };
  // The header pushes the rows down by its own height. With it the row at index 3 starts at 50 +
  // 50 * 3 = 200, without it at 150.
  const headerHeight = canAddPhrase ? ROW_HEIGHT : 0;

  const renderItem = ({ item: { kqvId, Text: texts, Source } }: { item: QuickPhrase }) => {
    // Resolved once, so the text on the row, the one handed over and the one in the delete label
    // are the same.
    const text = inEitherLanguage(texts, language);
    const choose = () => {
      analytics.onWrapperAttrEvent('tap_phrase', kqvId);
      onPressPhrase(text);
    };
    return (
      <SwipeableRow
        openWidth={OPEN_WIDTH}
        disableLeftSwipe={Source !== PHRASE_SOURCE.Custom}
        disableRightSwipe
        hidden={(press) => {
          // Matches the condition of disableLeftSwipe above; change the two together.
          if (Source !== PHRASE_SOURCE.Custom) return null;
          const label = `${strings('contact.del')} ${text}`;
          // The removal is handed to press as a callback, so the swipeable row decides when it
          // runs. Touch and accessibility taps arrive as different events and share this function.
          const remove = () => press(label, () => onRemovePhrase(kqvId));
          return (
            <DimmingPressable
              accessibilityLabel={label}
              style={styles.delete}
              onPress={remove}
              onAccessibilityTap={remove}
            >
              <Text style={styles.deleteText}>{strings('contact.del')}</Text>
            </DimmingPressable>
          );
        }}
      >
        <Pressable accessibilityRole="button" style={styles.row} onPress={choose}>
          <Text numberOfLines={1} style={styles.text}>
            {text}
          </Text>
        </Pressable>
      </SwipeableRow>
    );
  };

  return (
    <>
      <FlatList
        testID="phrase_panel"
        data={phraseList}
        keyExtractor={({ kqvId }) => kqvId}
        renderItem={renderItem}
        getItemLayout={(_, index) => ({ length: ROW_HEIGHT, offset: headerHeight + ROW_HEIGHT * index, index })}
        showsVerticalScrollIndicator={false}
        keyboardShouldPersistTaps="handled"
        ListHeaderComponent={
          canAddPhrase ? (
            <Pressable
              testID="add_phrase"
              accessibilityRole="button"
              style={styles.row}
              onPress={() => showCreate(true)}
            >
              <Text style={[styles.text, styles.add]}>+ {strings('chat.add_phrase')}</Text>
            </Pressable>
          ) : null
        }
      />
      <CreatePhrase visible={isCreating} language={language} onHideModal={() => showCreate(false)} />
    </>
  );
}

/**
 * The thin border counts inside the fixed height, so a row still takes up exactly ROW_HEIGHT.
 */
const styles = createStyles({
  row: {
    height: ROW_HEIGHT,
    justifyContent: 'center',
    paddingHorizontal: 16,
    borderBottomWidth: 0.5,
    borderColor: '$borderColor2',
    backgroundColor: '$backgroundThirdColor',
  },
  text: { fontSize: 15, lineHeight: 21, color: '$fontColor2' },
  add: { color: '$themeColor' },
  delete: {
    width: OPEN_WIDTH,
    height: '100%',
    alignSelf: 'flex-end',
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: '$dangerFont',
  },
  deleteText: { fontSize: 14, color: ThemeColors.white },
});
