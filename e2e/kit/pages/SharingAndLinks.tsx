import { useRef } from 'react';
import { Text, View } from 'react-native';
import { CommonButton } from '../../../app/components/button/CommonButton';
import { ShareAction, type ShareActionHandle } from '../../../app/components/ShareAction/ShareAction';
import { ShotViewWrapper, type ShotViewHandle } from '../../../app/components/ShotViewWrapper';
import { CustomHyperlink } from '../../../app/components/Translate/CustomHyperlink';
import { SeeMoreContainer } from '../../../app/components/Translate/SeeMoreContainer';
import { Translate } from '../../../app/components/Translate/Translate';
import { UrlPreview } from '../../../app/components/UrlPreview/UrlPreview';
import { UserAvatar } from '../../../app/components/UserAvatar';
import { getLanguage } from '../../../app/services/translations';
import { createStyles } from '../../../app/theme/styleSheet';
import { Shown } from '../Shown';

const Poster = ({ text }: { text: string }) => (
  <View style={styles.poster}>
    <UserAvatar avatar="7" />
    <Text style={styles.text}>{text}</Text>
  </View>
);
const Shot = ShotViewWrapper(Poster);
const item = { FeedItemId: '1', EntityType: 'Post', ContentSummary: 'Three steps for a calm handover' };
const foreign = { feedItemId: '1', contentLang: 'fr', contentSummary: 'Bonjour', translateAction: () => undefined };
const page = `${location.origin}/links/pages/hand-hygiene`;
const noop = () => undefined;

export default function SharingAndLinks() {
  const sheet = useRef<ShareActionHandle>(null);
  const shot = useRef<ShotViewHandle>(null);
  const language = getLanguage();
  return (
    <>
      <ShareAction ref={sheet} shareSocial={(report) => console.log('reported', JSON.stringify(report))} />
      <Shown as="share sheet">
        <CommonButton testID="share" onPress={() => sheet.current?.onShare(item, false)}>
          {"Another member's post"}
        </CommonButton>
      </Shown>
      <Shown as="captured view">
        <Shot ref={shot} text="A poster" />
        <CommonButton testID="save" onPress={() => void shot.current?.saveLocal()}>
          Save it
        </CommonButton>
      </Shown>
      <Shown as="link preview: fetched, stored, without a picture, unreadable">
        <UrlPreview
          link={page}
          setData={(data) => console.log('preview', JSON.stringify(data))}
          isShowDelete
          deletePreview={noop}
        />
        <View style={styles.gap} />
        <UrlPreview
          link={page}
          urlPreviewData={{ title: 'Look-alike medicines: a one-page reminder', image: '@PIMAGES/x.png' }}
        />
        <View style={styles.gap} />
        <UrlPreview link={page} urlPreviewData={{ title: '', description: 'Only a description' }} />
        <View style={styles.gap} />
        <UrlPreview link="https://nowhere.invalid/page" />
      </Shown>
      <Shown as="translation: offered, there">
        <Translate {...foreign} language={language} />
        <Translate
          {...foreign}
          language={language}
          contentTranslated={{ 1: { ContentTranslate: { en: 'Good morning', zh: '早上好' } } }}
        />
      </Shown>
      <Shown as="links in a text">
        <CustomHyperlink>
          <Text style={styles.text}>
            Read https://example.org/a?b=1, or www.example.com/中文. 详见https://example.org/x。谢谢
          </Text>
        </CustomHyperlink>
      </Shown>
      <Shown as="see more">
        <SeeMoreContainer seeMore={noop}>
          <Text style={styles.text}>Header</Text>
          <Text style={styles.text}>Body</Text>
          <Text style={styles.text}>Never drawn</Text>
        </SeeMoreContainer>
      </Shown>
    </>
  );
}

const styles = createStyles({
  poster: { alignItems: 'center', padding: 20, borderRadius: 8, backgroundColor: '$backgroundThirdColor' },
  text: { padding: 4, color: '$fontColor2' },
  gap: { height: 10 },
});
