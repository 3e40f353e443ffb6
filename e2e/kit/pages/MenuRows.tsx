import { View } from 'react-native';
import { EachNav } from '../../../app/components/Control/EachNav';
import { CustomArticleFeedCard } from '../../../app/components/FeedCard/CustomArticleFeedCard';
import { SummaryBlock } from '../../../app/components/Profile/SummaryBlock';
import { useLanguage } from '../../../app/context/useLanguage';
import { strings } from '../../../app/services/translations';
import { Images } from '../../../app/theme/images';
import { Shown } from '../Shown';

const article = {
  FeedItemId: 'a',
  EntityType: 'Article',
  Title:
    'What the clothes line knows: forty-two patients, one question, and an answer that nobody had written down before',
  CreatorType: 'Institution',
  Institution: { Id: 'g1', Name: { en: 'Harbour Hospital and Its Editors', zh: '海港医院编辑部' } },
  NewsFeedViewCount: 1234,
};

export default function MenuRows() {
  const language = useLanguage();
  return (
    <>
      <Shown as="rows of a menu: plain, with a value, both, with a number and an icon">
        <EachNav route="languageSettings">{strings('settings.language')}</EachNav>
        <EachNav value="13800000001">{strings('settings.account')}</EachNav>
        <EachNav route="themeSetting" showArrow value="Automatic">
          {strings('settings.themeSetting')}
        </EachNav>
        <EachNav source={Images.my.my_settings_light} alterNum={12} onPress={() => console.log('pressed')}>
          {strings('control.setting')}
        </EachNav>
        <EachNav value="A value that is far too long for the end of a row">
          {strings('settings.patientAgreement')}
        </EachNav>
      </Shown>
      <Shown as="numbers">
        <View style={{ flexDirection: 'row' }}>
          {[0, 1000, 1234, 12345].map((count, index) => (
            <SummaryBlock key={count} index={index} count={count} text={strings('me.fans')} language={language} />
          ))}
        </View>
      </Shown>
      <Shown as="articles on narrow rows, a post without a picture">
        <CustomArticleFeedCard data={article} language={language} />
        <CustomArticleFeedCard
          data={{
            kqvId: 'b',
            EntityType: 'Post',
            ContentSummary: 'Who has a spare probe?',
            CreatorType: 'Individual',
            Author: 'Lin Yue',
          }}
          language={language}
        />
      </Shown>
    </>
  );
}
