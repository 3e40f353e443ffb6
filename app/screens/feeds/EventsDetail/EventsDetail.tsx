/*
 * Loads one medical event by its id and shows it on a card that can be saved or shared as a
 * picture. The request goes to LoadedPart, which renders the card and the buttons below it once
 * there is an event to show. The buttons don't touch the event's data: they reach the card through
 * a ref and work on its picture.
 */
import { useRef } from 'react';
import { ScrollView, View } from 'react-native';
import { EventDetailBottomBtn } from '../../../components/Events/EventDetailBottomBtn';
import { RemovedPage } from '../../../components/FeedDetail/RemovedPage';
import { LoadedPart } from '../../../components/LoadedPage/LoadedPart';
import { useApiRequest } from '../../../components/LoadedPage/useApiRequest';
import { CommonNavBar } from '../../../components/NavBar/CommonNavBar';
import { share } from '../../../components/ShareAction/ShareAction';
import { type ShotViewHandle, ShotViewWrapper } from '../../../components/ShotViewWrapper';
import { useTheme } from '../../../context/ThemeManager';
import { useLanguage } from '../../../context/useLanguage';
import { openScene } from '../../../navigations/navigation';
import { analytics } from '../../../services/analytics';
import { api } from '../../../services/api';
import { SHARE_TYPE } from '../../../services/constants/share';
import { strings } from '../../../services/translations';
import { Images } from '../../../theme/images';
import { createStyles } from '../../../theme/styleSheet';
import { useUncoveredSending } from '../../../utils/useSending';
import { ShotView } from './ShotView';

/**
 * The ref on this wrapped card gives the handle with saveLocal and shotRef, which ShotView itself
 * does not offer. It is made outside the component so that its type stays the same between
 * renders.
 */
const CapturedCard = ShotViewWrapper(ShotView);

interface Params {
  EventId: string;
  /** The calendar lies below, and is not offered again. */
  isFromMedicalToday?: boolean;
}

/** What happened on a day in the history of medicine, on a card to keep or to share. */
export default function EventsDetail({ EventId, isFromMedicalToday }: Params) {
  useTheme();
  const language = useLanguage();
  // The second argument differs for each event and language: id '12' with 'zh' gives '12zh'. The
  // language is not part of the call to the server.
  const request = useApiRequest(() => api.getMedicineDetailById({ eventId: EventId }), EventId + language);
  // Stays null until the event is there, because the card is rendered only inside renderPart. Both
  // handlers therefore reach it with an optional chain.
  const card = useRef<ShotViewHandle>(null);

  const [saveLocal] = useUncoveredSending(async () => card.current?.saveLocal());
  const [shareImg] = useUncoveredSending(async () => {
    // A failed capture is turned into undefined, and a missing card skips the whole chain with the
    // same result. Either way there is nothing to share, and no event is reported.
    const picture = await card.current?.shotRef.capture().catch(() => undefined);
    if (!picture) return;
    // Not awaited, so this handler ends without waiting for the share to finish. The event below
    // thus counts taps that produced a picture, whatever becomes of the share.
    void share(
      { shareType: SHARE_TYPE.Event, data: picture, kqvId: EventId },
      { isSelf: true, shareType: SHARE_TYPE.Event },
    );
    analytics.onEvent('num_tap_event_detail_share');
  });
  // Coming from the calendar, the bar gets the title alone. Otherwise it also gets the close icon
  // and the button that opens the calendar.
  return (
    <View style={styles.screen}>
      <CommonNavBar
        title={strings('feeds.today_events')}
        {...(!isFromMedicalToday && {
          imageSource: Images.nav.close,
          leftLabel: strings('common.close'),
          imageSourceRight: Images.learn.calendar,
          rightLabel: strings('academy.medical_calendar'),
          onPressRight: () => openScene('medicalToday'),
        })}
      />
      <LoadedPart
        request={request}
        removed={<RemovedPage language={language} />}
        renderPart={(eventsDetail) => (
          <>
            <ScrollView contentContainerStyle={styles.content}>
              <CapturedCard ref={card} eventsDetail={eventsDetail} language={language} />
            </ScrollView>
            <EventDetailBottomBtn saveLocal={() => void saveLocal()} shareImg={() => void shareImg()} />
          </>
        )}
      />
    </View>
  );
}

const styles = createStyles({
  screen: { flex: 1, backgroundColor: '$backgroundColor' },
  content: { padding: 16 },
});
