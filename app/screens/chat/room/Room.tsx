/*
 * Shows a chat once enough of it is known, and a spinner or a retry button until then. The outer
 * component makes that choice and mounts the inner one, which holds what the list and the input
 * share: the author, the panels, the writing functions and the draft. The draft is found by the
 * key from `chatField`, so the message menu, the field and the conclusion editor all work on the
 * same text. Rows reach back into the room through the callbacks in the `room` object.
 */
import { useCallback, useEffect, useMemo, useState } from 'react';
import { Pressable, ScrollView, Text, View } from 'react-native';
import { useDispatch } from 'react-redux';
import type { RoomOfRows } from '../../../components/Chat/rowProps';
import { ConsultationChatToast } from '../../../components/CareChat/ConsultationChatToast';
import { AboveKeyboard } from '../../../components/Form/AboveKeyboard';
import { SavingCover } from '../../../components/Form/SavingCover';
import { SingleImageViewer } from '../../../components/ImageViewer/SingleImageViewer';
import { ListFooterComponent } from '../../../components/List/ListFooterComponent';
import { LoadingView } from '../../../components/LoadingView';
import { BottomButton } from '../../../components/button/BottomButton';
import { useTheme } from '../../../context/ThemeManager';
import { useLanguage } from '../../../context/useLanguage';
import { LIST_PAGE_STATUS } from '../../../services/constants/lists';
import { strings } from '../../../services/translations';
import { PARTICIPANTS_ROLE } from '../../../state/chat/chatConstants';
import { mayAskBack } from '../../../state/patientMessages/cards';
import { consultationOf } from '../../../state/patientMessages/consultationStanding';
import { createStyles } from '../../../theme/styleSheet';
import { keptTexts } from '../../../utils/keptTexts';
import { getLocalUser } from '../../../utils/members';
import { useNewest } from '../../../utils/useNewest';
import { careScenes } from './careScenes';
import { MessageList } from './MessageList';
import { RoomBar } from './RoomBar';
import { chatField, RoomInput } from './RoomInput';
import type { RoomProps } from './roomProps';
import { useMessageMenu } from './useMessageMenu';
import { usePanels } from './usePanels';
import { useWriting } from './useWriting';

/**
 * Mounted with the session's id as its key, so the open picture and the other state kept here
 * start afresh when another chat takes its place.
 */
function OpenRoom({ userId, currentSessionId, participants, messages, actions, care, ...chat }: RoomProps) {
  useTheme();
  const language = useLanguage();
  const dispatch = useDispatch();
  const [picture, setPreviewPic] = useState('');
  /** Draws the room again when the consultation ends while its chat is open. */
  const [, drawAgain] = useState({});
  const panels = usePanels();
  // Memoized so that the author stays the same object until the participants or the user change.
  const author = useMemo(() => getLocalUser({ participants, user: { userId } }), [participants, userId]);
  const writing = useWriting({ actions, currentSessionId, care, author });
  const field = keptTexts.entryOf(userId, chatField(currentSessionId));
  // Loaded here and not only in the field: a conclusion that takes the field's place begins with the same text.
  useEffect(() => void keptTexts.load(field), [field]);
  const [onBubbleLongPress, isActing] = useMessageMenu({
    userId,
    actions,
    isCareChat: Boolean(care),
    // Adds to the draft instead of replacing it: "Hello" and "world" become two lines.
    // `filter(Boolean)` drops an empty draft, which would otherwise leave a line break at the
    // start.
    edit: (text) => keptTexts.keep(field, [keptTexts.textOf(field), text].filter(Boolean).join('\n')),
    isFieldEmpty: () => !keptTexts.textOf(field),
  });
  const newestWriting = useNewest(writing);
  // Goes through the ref, so the rows keep one callback across renders while a resend still runs
  // the newest `writing`.
  const reSendMessage = useCallback<RoomOfRows['reSendMessage']>(
    (message) => newestWriting.current.reSendMessage(message),
    [newestWriting],
  );
  // Runs again on each render, which is why `drawAgain` is enough to swap the field for the
  // conclusion button. A chat without `care` passes an empty object.
  const { completed, lacksConclusion } = consultationOf(care?.consultationSessionData ?? {});

  const room: RoomOfRows = {
    user: author,
    participants,
    currentSessionId,
    language,
    isCareChat: Boolean(care),
    isConsultationChat: care?.isConsultationChat,
    completed,
    prescriptionEnabled: care?.practiceInfo?.PrescriptionEnabled,
    pharmacyEnabled: care?.practiceInfo?.PharmacyEnabled,
    onBubbleLongPress,
    reSendMessage,
    setPreviewPic,
  };

  // Without a patient among the participants the last argument is undefined. Nothing here holds
  // back repeated requests; `MessageList` does that before it calls.
  const loadEarlier = () => {
    const patient = participants.find(({ role }) => role === PARTICIPANTS_ROLE.Patient);
    dispatch(actions.getMessages(currentSessionId, userId, patient?.pid));
  };
  // Undefined in a chat without `care`, so both places that offer the conclusion test it first.
  // The toast calls it without an argument, while the button passes the draft's key so that the
  // conclusion begins with the text already written.
  const addAdvice = care && careScenes(care, { SessionId: currentSessionId, participants }).onAddAdvice;

  // The picture viewer stands outside `SavingCover`, so it is not among what that covers. Its
  // fallback address drops the marker of the original: "a_original.jpg" becomes "a.jpg", and an
  // address without the marker stays the same.
  return (
    <AboveKeyboard>
      <SavingCover isSaving={isActing || messages.some(mayAskBack)}>
        {care && !care.isConsultationChat && (
          <ScrollView style={styles.tip}>
            <Text style={styles.tipText}>{strings('patient.patientChatTip')}</Text>
          </ScrollView>
        )}
        {care?.isConsultationChat && addAdvice && (
          <ConsultationChatToast
            data={care.consultationSessionData}
            language={language}
            onPressBtn={() => addAdvice()}
            onTurn={() => drawAgain({})}
          />
        )}
        {/* Keyboards and screen readers come to the field before the messages, which are many. */}
        <View style={styles.upwards}>
          {lacksConclusion && addAdvice ? (
            <BottomButton
              active
              text={strings('patient.supplement_consultation')}
              onPress={() => addAdvice(chatField(currentSessionId))}
            />
          ) : (
            <RoomInput {...{ currentSessionId, participants, care, writing, panels }} />
          )}
          {chat.entryFailure && (
            <Text role="status" style={styles.lacksNewer}>
              {strings('chat.lacks_newer')}
            </Text>
          )}
          <Pressable accessible={false} tabIndex={-1} style={styles.messages} onPress={panels.closeAll}>
            <MessageList
              messages={messages}
              room={room}
              isLoading={chat.loadingMessages}
              hasEarlier={chat.loadEarlierMsg}
              loadEarlier={loadEarlier}
            />
          </Pressable>
        </View>
      </SavingCover>
      {Boolean(picture) && (
        <SingleImageViewer
          previewSrc={picture}
          fallbackSrc={picture.replace('_original.', '.')}
          onClose={() => setPreviewPic('')}
        />
      )}
    </AboveKeyboard>
  );
}

/** The room of a chat, between members or with a patient. */
export function Room(props: RoomProps) {
  const { entryFailure, enterAgain } = props;
  // The failure after which the member last tried again. While `entryFailure` is still that value
  // the spinner shows; a different value brings the retry button. Both start undefined on a first
  // entry without a failure, which also gives the spinner.
  const [triedAfter, setTriedAfter] = useState<typeof entryFailure>();
  // A chat with a patient also waits for the `CreatedDate` of its consultation data, because the
  // room reads that data as soon as it is mounted. The bar gets this value in place of the
  // `isOpen` from the props, so its buttons appear together with the room.
  const isKnown = props.isOpen && (!props.care || Boolean(props.care.consultationSessionData.CreatedDate));
  return (
    <>
      <RoomBar {...props} isOpen={isKnown} />
      {isKnown && <OpenRoom key={props.currentSessionId} {...props} />}
      {!isKnown && entryFailure === triedAfter && <LoadingView />}
      {!isKnown && entryFailure !== triedAfter && (
        <ListFooterComponent
          status={LIST_PAGE_STATUS.FAILED}
          onRefresh={() => {
            setTriedAfter(entryFailure);
            enterAgain();
          }}
        />
      )}
    </>
  );
}

/**
 * `column-reverse` puts the first child, the field or the button, at the bottom and the messages
 * above it. The tip's 84 points hold four lines of 17 and twice 8 of padding; longer text scrolls.
 */
const styles = createStyles({
  upwards: { flex: 1, flexDirection: 'column-reverse' },
  messages: { flex: 1, cursor: 'auto', backgroundColor: '$backgroundThirdColor' } as object,
  lacksNewer: {
    paddingHorizontal: 16,
    paddingVertical: 8,
    fontSize: 12,
    lineHeight: 17,
    textAlign: 'center',
    color: '$grayDarkFont3',
    backgroundColor: '$backgroundThirdColor',
  },
  // Large texts leave room for the messages.
  tip: { flexGrow: 0, flexShrink: 0, maxHeight: 84, backgroundColor: '$chatRoomBack' },
  tipText: {
    paddingHorizontal: 16,
    paddingVertical: 8,
    fontSize: 12,
    lineHeight: 17,
    textAlign: 'center',
    color: '$commonDarkFont2',
  },
});
