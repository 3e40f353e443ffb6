import { View } from 'react-native';
import { Badge } from '../../../app/components/Badge/Badge';
import { CustomTabBarBadge } from '../../../app/components/Badge/CustomTabBarBadge';
import { IconWithAlert } from '../../../app/components/Badge/IconWithAlert';
import { TextBadge } from '../../../app/components/Badge/TextBadge';
import { BottomButtonView } from '../../../app/components/button/BottomButtonView';
import { CustomModuleHeader } from '../../../app/components/ModuleHeader/CustomModuleHeader';
import { ModuleTitle } from '../../../app/components/ModuleHeader/ModuleTitle';
import { strings } from '../../../app/services/translations';
import { Images } from '../../../app/theme/images';
import { ThemeColors } from '../../../app/theme/palette';
import { Shown } from '../Shown';

const press = () => console.log('pressed');
const box = { width: 80, height: 30, marginRight: 16, backgroundColor: 'rgba(128, 128, 128, 0.2)' };

export default function Badges() {
  return (
    <>
      <Shown as="tab badges: dot, 3, 42, 250">
        <View style={{ flexDirection: 'row' }}>
          <View style={box}>
            <CustomTabBarBadge dot count={1} />
          </View>
          {[3, 42, 250].map((count) => (
            <View key={count} style={box}>
              <CustomTabBarBadge count={count} />
            </View>
          ))}
        </View>
      </Shown>
      <Shown as="pills: 5, 250, none; NEW">
        <View style={{ flexDirection: 'row', alignItems: 'center', gap: 16 }}>
          <Badge value={5} />
          <Badge value={250} />
          <Badge />
          <View style={box}>
            <TextBadge visible />
          </View>
        </View>
      </Shown>
      <Shown as="icon with and without alert">
        <View style={{ flexDirection: 'row' }}>
          <IconWithAlert hasNewBellAlerts label="Friends" imageSource={Images.nav.contact} onPress={press} />
          <IconWithAlert label="Friends" imageSource={Images.nav.contact} onPress={press} />
        </View>
      </Shown>
      <Shown as="section titles">
        <ModuleTitle titleText={strings('common.publication')} contentText="12" />
        <CustomModuleHeader title={strings('common.publication')} onPressMore={press} />
        <CustomModuleHeader title="A title that is far too long to stand beside anything else" onPressMore={press} />
      </Shown>
      <Shown as="two actions">
        <BottomButtonView
          leftIcon={Images.feed.unBookmark}
          leftText={strings('common.bookmark')}
          leftOnPress={press}
          rightText={strings('common.share')}
          rightStyle={{ height: 64, backgroundColor: ThemeColors.theme }}
          rightOnPress={press}
          hiddenLine
        />
        <BottomButtonView
          leftText={strings('common.bookmark')}
          rightText={strings('common.share')}
          rightTextStyle={{ color: ThemeColors.theme }}
        />
      </Shown>
    </>
  );
}
