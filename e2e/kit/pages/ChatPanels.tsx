import { useState } from 'react';
import { View } from 'react-native';
import { ChatAccessory } from '../../../app/components/Chat/ChatAccessory';
import { ChatActions } from '../../../app/components/Chat/ChatActions';
import { ChatExtra } from '../../../app/components/Chat/ChatExtra';
import { ChatSend } from '../../../app/components/Chat/ChatSend';
import { Recording } from '../../../app/components/Chat/Recording';
import { PANEL_HEIGHT } from '../../../app/components/Chat/showAudioWarning';
import { getLanguage } from '../../../app/services/translations';
import type { QuickPhrase } from '../../../app/state/patientMessages/careChat';
import { createStyles } from '../../../app/theme/styleSheet';
import { Shown } from '../Shown';

const log = (name: string) => (given?: unknown) => console.log(name, JSON.stringify(given));

const phrases: QuickPhrase[] = [
  {
    kqvId: 'own',
    Text: { zh: '第1天：热敷，第2天：拉伸，第3天：散步二十分钟，之后每周增加五分钟，直到一小时' },
    Source: 'Custom',
  },
  { kqvId: 'text', Text: 'Please take your medicines as prescribed.', Source: 'System' },
  { kqvId: 'both', Text: { en: 'Where does it hurt?', zh: '哪里疼？' }, Source: 'System' },
];
const pictures = { onRequestImageUpload: log('album'), takePhoto: log('camera') };
const services = {
  practiceInfo: { InquiryEnabled: true, InquiryRate: 30 },
  showPrescription: true,
  showPharmacy: true,
};

export default function ChatPanels() {
  const language = getLanguage();
  const [held, setHeld] = useState(phrases);
  return (
    <>
      <Shown as="to speak, to type; plain chat; patient's chat with and without a text">
        <View style={styles.row}>
          <ChatActions showAudio={false} onPressAction={log('voice')} />
          <ChatActions showAudio onPressAction={log('keyboard')} />
          <ChatSend text=" Hello " onSend={log('send')} onPressExtra={log('more')} />
          <ChatSend isCareChat alwaysShowSend text=" " onSend={log('send')} onPressExtra={log('more')} />
          <ChatSend isCareChat alwaysShowSend onPressExtra={log('more')} />
        </View>
      </Shown>
      <Shown as="voice">
        <View style={styles.panel}>
          <Recording language={language} setIsRecording={log('recording')} onFinishRecordCallback={log('recorded')} />
        </View>
      </Shown>
      <Shown as="everything to send, two pages">
        <View style={styles.panel}>
          <ChatExtra {...pictures} {...services} patientCareEnabled isCareRegistration />
        </View>
      </Shown>
      <Shown as="plain chat">
        <View style={styles.panel}>
          <ChatExtra {...pictures} />
        </View>
      </Shown>
      <Shown as="phrases; own ones can be swiped aside">
        <View style={styles.panel}>
          <ChatAccessory
            phraseList={held}
            canAddPhrase
            language={language}
            onPressPhrase={log('phrase')}
            onRemovePhrase={(id) => setHeld(held.filter(({ kqvId }) => kqvId !== id))}
            asyncModal={log('dialog')}
          />
        </View>
      </Shown>
    </>
  );
}

const styles = createStyles({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  panel: { height: PANEL_HEIGHT, marginHorizontal: -12, backgroundColor: '$backgroundThirdColor' },
});
