/*
 * Shows one booked consultation: its kind and status, the experts, the times and the records. The
 * order is handed in by the page that opens this one and already holds all of this but the
 * experts. These are fetched separately by the id of the order, so the rest of the card can be
 * read while they load. Without an order an empty page is shown and no request is made.
 */
import { ScrollView, Text, View } from 'react-native';
import { EmptyWithoutButton } from '../../components/Empty/EmptyWithoutButton';
import { LoadedPart } from '../../components/LoadedPage/LoadedPart';
import { useApiRequest } from '../../components/LoadedPage/useApiRequest';
import { CommonNavBar } from '../../components/NavBar/CommonNavBar';
import { useTheme } from '../../context/ThemeManager';
import { api } from '../../services/api';
import { inEitherLanguage } from '../../services/translations/byLanguage';
import { type DiagnosisOrder, statusTrans, typeTrans } from '../../state/edChoose/expertDiagnosis';
import { FontStyles } from '../../theme/fonts';
import { createStyles } from '../../theme/styleSheet';
import { BookedTime, ExpertFaces, RecordRow } from './bookingParts';

/**
 * A component of its own, so that the request hook runs only when there is an order. In the page
 * itself it would be called without one too, as hooks cannot stand behind a condition.
 */
function OrderCard({ order }: { order: DiagnosisOrder }) {
  // The id of the order is used for the call and also given to the hook as its second argument, so
  // the request is tied to this order.
  const request = useApiRequest(async () => {
    const detail = await api.getConsultationInfo({ ConsultationId: order.kqvId });
    // Brings the doctors into the form that ExpertFaces takes. The kqvId becomes id, DisplayName
    // becomes a single string called name, and the remaining fields pass through unchanged. If the
    // detail or its doctors are missing, the result is undefined.
    return detail?.Doctors?.map(({ kqvId, DisplayName, ...portrait }) => ({
      ...portrait,
      id: kqvId,
      name: inEitherLanguage(DisplayName, 'zh'),
    }));
  }, order.kqvId);
  // Times and records may be missing from an order, in which case their headings stand alone. Rows
  // are keyed by their place, which is enough here because this page neither removes nor reorders
  // them. The experts have no placeholder, only the room kept free for them.
  return (
    <View style={styles.card}>
      <View style={styles.header}>
        <Text style={styles.kind}>{`专家会诊（${typeTrans(order.Type)}）`}</Text>
        <Text style={styles.status}>{statusTrans(order.Status)}</Text>
      </View>
      <View style={styles.body}>
        <Text style={styles.title}>会诊专家</Text>
        <View style={styles.experts}>
          <LoadedPart
            request={request}
            placeholder={null}
            renderPart={(experts) => <ExpertFaces experts={experts} />}
          />
        </View>
        <Text style={styles.title}>会诊时间</Text>
        {order.ConsultationDates?.map((time, place) => (
          <BookedTime key={place} time={time} />
        ))}
        <Text style={styles.title}>会诊资料</Text>
        {order.Files?.map((file, place) => (
          <RecordRow key={place} file={file} />
        ))}
      </View>
    </View>
  );
}

/** An expert diagnosis that was booked, as it stands in the studio's checklist. */
export default function EDOrder({ consultation }: { consultation?: DiagnosisOrder }) {
  useTheme();
  // The bar is drawn in both cases, so there is a title and a way back even when no order was
  // handed in.
  return (
    <View style={styles.page}>
      <CommonNavBar title="患者订单" />
      {consultation ? (
        <ScrollView contentContainerStyle={styles.content}>
          <OrderCard order={consultation} />
        </ScrollView>
      ) : (
        <EmptyWithoutButton />
      )}
    </View>
  );
}

/**
 * The header's colours are fixed values and not names from the theme, and the border of the card
 * repeats the colour of the band. Changing one means changing the other, and the dark text has to
 * stay readable on it.
 */
const styles = createStyles({
  page: { flex: 1, backgroundColor: '$backgroundColor' },
  content: { padding: 16 },
  card: {
    overflow: 'hidden',
    borderWidth: 1,
    borderRadius: 12,
    borderColor: '#A4EAFC',
    backgroundColor: '$backgroundThirdColor',
  },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: 48,
    paddingHorizontal: 16,
    backgroundColor: '#A4EAFC',
  },
  // The band is as light in the dark mode.
  kind: { ...FontStyles.style.bold, fontSize: 16, lineHeight: 22, color: '#333' },
  status: { fontSize: 14, lineHeight: 20, color: '#FF5E5E' },
  body: { gap: 8, padding: 16, paddingTop: 8 },
  title: { marginTop: 8, ...FontStyles.style.bold, fontSize: 15, lineHeight: 22, color: '$fontColor' },
  // The faces arrive later than the rest.
  experts: { minHeight: 84 },
});
