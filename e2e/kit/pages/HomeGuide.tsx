import FeedGuidanceView from '../../../app/screens/feeds/FeedGuidanceView';

export default function HomeGuide() {
  return <FeedGuidanceView onDismiss={() => console.log('seen')} />;
}
