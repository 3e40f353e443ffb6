import { CommonButton } from '../../../app/components/button/CommonButton';
import { SelectHotTopics } from '../../../app/components/Follow/SelectHotTopics';
import { ShowGuidePop } from '../../../app/components/Guide/ShowGuidePop';
import { showPopUp } from '../../../app/components/Overlay/showPopUp';
import { PopContent } from '../../../app/components/UpToDate/PopContent';
import { AppVersionUpdate } from '../../../app/hoc/appVersionUpdate';
import { api } from '../../../app/services/api';
import { PopManage } from '../../../app/hoc/initApp/PopManage';
import { Shown } from '../Shown';

const currentUser = { userId: '1', DisplayName: { en: 'Dr. Amelia Fairbanks-Richardson', zh: '林悦' } };
const updateDescription = [
  { en: 'Shorter waiting when a chat opens', zh: '聊天打开更快' },
  { en: 'Subtitles in every lesson, and a longer line that has to break somewhere', zh: '每节课都有字幕' },
];
const topics = ['Cardiology', 'Pain', 'Emergency medicine', 'Sleep', 'Diabetes', 'Paediatrics', 'Imaging', 'Ethics'];
Object.assign(api, {
  getHotTag: async () => ({
    Tags: topics.map((name, index) => ({
      TagId: name,
      Following: index === 1,
      TagName: { en: name, zh: '心血管内科'.slice(0, 2 + (index % 4)) },
    })),
  }),
});

const manager = PopManage.getInstance();
const popUps = {
  welcome: () => ShowGuidePop.show({ type: 'welcome', currentUser }),
  auth: () => ShowGuidePop.show({ type: 'auth' }),
  profile: () => ShowGuidePop.show({ type: 'profile' }),
  summary: () =>
    ShowGuidePop.show({ type: 'summary', content: <PopContent kqvId="1" TotalTime={60} Percentile={0.857} /> }),
  update: () => showPopUp(AppVersionUpdate, { updateDescription }),
  forcedUpdate: () => showPopUp(AppVersionUpdate, { immediateUpdate: true }),
  email: () => manager.showEmailModal(),
  topics: () => showPopUp(SelectHotTopics, {}),
  medal: () =>
    manager.showRecognition({
      RecognitionBadgeName: { en: 'Helpful colleague', zh: '热心同行' },
      RecognitionBadgeLevel: { IconFileName: 'a.png', Title: { en: 'Answered 10 questions', zh: '回答10个问题' } },
    }),
  checkIn: () => manager.showCheckInPop(),
  order: () => manager.showOrderSubmittedPop(),
  points: () => manager.showPushPop({ Quantity: 20, Title: 'For your first comment' }),
};

export default function PopUps() {
  return Object.entries(popUps).map(([name, open]) => (
    <Shown key={name} as={name}>
      <CommonButton testID={name} onPress={open}>
        {name}
      </CommonButton>
    </Shown>
  ));
}
