/*
 * Searches the doctor's consultations of one type and draws each result as a text or a phone card.
 * The search component fetches the records, while every row also listens to the store, so that its
 * status, unread count and last message can move on after the search. The values from the store
 * are laid over the found record just before it goes to the card.
 */
import { useState } from 'react';
import { Keyboard, View } from 'react-native';
import { useSelector } from 'react-redux';
import { ConsultationCard } from '../../components/Consultation/ConsultationCard';
import { PhoneConsultationCard } from '../../components/Consultation/PhoneConsultationCard';
import { SearchSelect } from '../../components/Search/SearchSelect';
import { useTheme } from '../../context/ThemeManager';
import { useLanguage } from '../../context/useLanguage';
import { popScene } from '../../navigations/navigation';
import { strings } from '../../services/translations';
import type { ConsultationType } from '../../state/patientCare/careEnums';
import type { ConsultationRecord } from '../../state/patientCare/consultationRecord';
import { getListedConsultation } from '../../state/patientCare/selectors';
import type { RootState } from '../../state/rootReducer';
import { adaptStyles } from '../../theme/adaptStyles';
import { createStyles } from '../../theme/styleSheet';

interface RowProps {
  item: ConsultationRecord;
  consultationType: ConsultationType;
  language: 'en' | 'zh';
}

/**
 * The card of a found consultation. Its status follows changes made after the search, not an older status in the store.
 */
function ConsultationSearchCard({ item, consultationType, language }: RowProps) {
  // Undefined as long as the store holds no detail of this consultation.
  const held = useSelector(({ patientCare }: RootState) => patientCare.consultationDetail[item.kqvId]?.record?.Status);
  // Remembers what the store held when this item arrived. If the item has status 2 and the store
  // held 1, the card shows 2; once the store changes to 3, that differs from the remembered 1, and
  // the card shows 3.
  const [found, setFound] = useState({ item, held });
  // A new search result resets the comparison. Setting state during render is allowed under this
  // condition: React renders again at once, and the condition is then false.
  if (found.item !== item) setFound({ item, held });
  const Status = held === found.held ? item.Status : held;
  const [isRead, setRead] = useState(false);
  // The lists hear of new messages, also of those that come once the found ones are read.
  const listed = useSelector((state: RootState) => getListedConsultation(state, item.kqvId));
  // A record from the lists wins. Without one, the found values are used, with the unread count at
  // 0 once the card has been pressed.
  const { UnReadMessagCount, LastMessage } = listed ?? { ...item, ...(isRead && { UnReadMessagCount: 0 }) };
  const data = { ...item, Status, UnReadMessagCount, LastMessage };
  // Stands below all the hooks, which must run in the same order for either type.
  if (consultationType === 'Phone') return <PhoneConsultationCard data={data} language={language} />;
  const markRead = () => {
    Keyboard.dismiss();
    setRead(true);
  };
  return <ConsultationCard data={data} language={language} onHandler={markRead} />;
}

/**
 * Created once, outside the screen. Made during a render, it would be a new component type each
 * time, and React would mount the search afresh and lose its state.
 */
const Search = SearchSelect((item: ConsultationRecord, { consultationType, language }: Omit<RowProps, 'item'>) => (
  <ConsultationSearchCard item={item} consultationType={consultationType} language={language} />
));

/** Looks for the doctor's consultations of one kind by the patient's name. */
export default function MyConsultationSearch({ consultationType }: { consultationType: ConsultationType }) {
  useTheme();
  const language = useLanguage();
  return (
    <View style={styles.screen}>
      <Search
        searchType="MyConsultationSearch"
        consultationType={consultationType}
        language={language}
        searchPlaceholder={strings('patient.search_consul_placeholder')}
        searchBarContainer={adaptStyles.navWrap}
        onBtnPress={popScene}
      />
    </View>
  );
}

const styles = createStyles({ screen: { flex: 1, backgroundColor: '$backgroundColor' } });
