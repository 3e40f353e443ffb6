import { Text, View } from 'react-native';
import { CommonNavBar } from '../../../app/components/NavBar/CommonNavBar';
import { NavBarText } from '../../../app/components/NavBar/NavBarText';
import { strings } from '../../../app/services/translations';
import { Images } from '../../../app/theme/images';
import { Shown } from '../Shown';

const press = (what: string) => () => console.log(`pressed ${what}`);

export default function NavBars() {
  const save = <NavBarText>{strings('common.save')}</NavBarText>;
  return (
    <>
      <Shown as="title alone">
        <CommonNavBar title={strings('profile.publish_link')} />
      </Shown>
      <Shown as="long title, icon on the right">
        <CommonNavBar
          title="Perioperative management of patients with chronic pain"
          imageSourceRight={Images.nav.more}
          rightLabel={strings('common.more')}
          onPressRight={press('more')}
        />
      </Shown>
      <Shown as="text on the right">
        <CommonNavBar title={strings('common.publication')} rightChild={save} onPressRight={press('save')} />
      </Shown>
      <Shown as="text on the right, disabled">
        <CommonNavBar
          title={strings('common.publication')}
          rightChild={<NavBarText disabled>{strings('common.submit')}</NavBarText>}
          rightDisabled
        />
      </Shown>
      <Shown as="close icon, no shadow, no right part">
        <CommonNavBar title="Medal" imageSource={Images.nav.close} showShadowStyle={false} noRightChild />
      </Shown>
      <Shown as="own middle, inside a safe area">
        <CommonNavBar isSafeAreaView renderMiddleNavBar={<Text style={{ color: 'gray' }}>middle</Text>} />
      </Shown>
      <Shown as="children, left child">
        <CommonNavBar leftChild={<NavBarText>{strings('common.cancel')}</NavBarText>}>
          <View style={{ width: 60, height: 20, backgroundColor: 'gray' }} />
        </CommonNavBar>
      </Shown>
    </>
  );
}
