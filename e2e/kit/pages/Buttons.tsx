import { useState } from 'react';
import { View } from 'react-native';
import { BottomButton } from '../../../app/components/button/BottomButton';
import { BottomButtonGroup } from '../../../app/components/button/BottomButtonGroup';
import { Button } from '../../../app/components/button/Button';
import { CheckBoxWrapper } from '../../../app/components/button/CheckBoxWrapper';
import { CommonButton } from '../../../app/components/button/CommonButton';
import { FollowBtn } from '../../../app/components/button/FollowBtn';
import { IconAndText } from '../../../app/components/button/IconAndText';
import { ImageButton } from '../../../app/components/button/ImageButton';
import { SingleButton } from '../../../app/components/button/SingleButton';
import { TagButton } from '../../../app/components/button/TagButton';
import { useLanguage } from '../../../app/context/useLanguage';
import { BUTTON_THEME } from '../../../app/services/constants/controls';
import { session } from '../../../app/services/session';
import { strings } from '../../../app/services/translations';
import { Images } from '../../../app/theme/images';
import { createStyles } from '../../../app/theme/styleSheet';
import { Shown } from '../Shown';

session.auth.token = 'kit';

export default function Buttons() {
  const language = useLanguage();
  const [follow, setFollow] = useState(true);
  const [checked, setChecked] = useState(true);
  const [tag, setTag] = useState(0);
  const tags = ['内科', '外科学', '肿瘤学科', 'Cardiology', 'ER'];
  return (
    <>
      <Shown as="CommonButton, each look">
        <View style={styles.wrap}>
          {Object.values(BUTTON_THEME).map((look) => (
            <View key={look} style={styles.third}>
              <CommonButton buttonTheme={look}>{look}</CommonButton>
            </View>
          ))}
        </View>
      </Shown>
      <Shown as="CommonButton in a column, disabled, with a long label">
        <CommonButton disabled>{strings('common.confirm')}</CommonButton>
        <CommonButton buttonTheme="theme_border">
          A label that is much longer than any button of this application will ever need to be
        </CommonButton>
      </Shown>
      <Shown as="SingleButton">
        <View style={styles.wrap}>
          <SingleButton btnText={strings('contact.follow')} />
          <SingleButton btnText={strings('contact.following')} buttonTheme="default" />
          <SingleButton btnText={strings('contact.follow')} disabled />
        </View>
      </Shown>
      <Shown as="FollowBtn">
        <View style={styles.wrap}>
          <FollowBtn
            follow={follow}
            btnText={follow ? strings('contact.follow') : strings('contact.following')}
            onPressBtn={() => setFollow(!follow)}
          />
          <FollowBtn btnText={strings('contact.following')} onPressBtn={() => undefined} />
        </View>
      </Shown>
      <Shown as="Button, disabled, of several parts">
        <View style={styles.wrap}>
          <Button containerStyle={styles.plain}>{strings('common.confirm')}</Button>
          <Button disabled containerStyle={styles.plain}>
            {strings('common.confirm')}
          </Button>
          <Button containerStyle={styles.parts}>
            <View style={styles.dot} />
            {strings('common.confirm')}
          </Button>
        </View>
      </Shown>
      <Shown as="TagButton">
        <View style={styles.wrap}>
          {tags.map((label, index) => (
            <TagButton
              key={label}
              label={label}
              index={index}
              language={language}
              active={index === tag}
              style={styles.tag}
              activeStyle={styles.activeTag}
              tagTextStyle={styles.tagText}
              onPress={setTag}
            />
          ))}
        </View>
      </Shown>
      <Shown as="CheckBoxWrapper">
        <CheckBoxWrapper
          isChecked={checked}
          rightText={strings('common.confirm')}
          onClick={() => setChecked(!checked)}
        />
        <CheckBoxWrapper leftText={strings('common.confirm')} />
        <CheckBoxWrapper disabled isChecked rightText="disabled" />
      </Shown>
      <Shown as="ImageButton, IconAndText">
        <View style={styles.wrap}>
          <ImageButton
            accessibilityLabel={strings('common.more')}
            source={Images.nav.more}
            bgSource={Images.nav.close}
            imageStyle={styles.image}
          />
          <IconAndText imgSource={Images.opportunity.opportunity_spots} text="3/10 People" />
        </View>
      </Shown>
      <BottomButton text={strings('common.confirm')} active />
      <BottomButton text={strings('common.confirm')} />
      <BottomButtonGroup active contents={[{ text: strings('common.cancel') }, { text: strings('common.confirm') }]} />
    </>
  );
}

const styles = createStyles({
  wrap: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 8 },
  third: { width: 115, height: 48 },
  plain: { flex: 0, minHeight: 44 },
  parts: { flex: 0, width: 100 },
  dot: { width: 8, height: 8, borderRadius: 4, backgroundColor: '$btnTheme' },
  tag: {
    minWidth: 60,
    height: 30,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: '$backgroundThirdColor',
  },
  activeTag: { borderWidth: 1, borderColor: '$btnTheme' },
  image: { width: 24, height: 24 },
  tagText: { fontSize: 13, textAlign: 'center', color: '$fontColor' },
});
