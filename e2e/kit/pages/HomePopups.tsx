import { HomePopup } from '../../../app/components/Guide/HomePopup';
import { NoNetWork } from '../../../app/components/NoNetWork';

const event = {
  BannerFileName: { en: 'spring.svg', zh: 'spring.svg' },
  RouteType: 'medicalEnglish',
  TagName: { en: 'Medical English', zh: '医学英语' },
  Title: { en: 'Spring', zh: '春天' },
};

export default function HomePopups() {
  return (
    <>
      <NoNetWork />
      <HomePopup modalVisible data={event} />
    </>
  );
}
