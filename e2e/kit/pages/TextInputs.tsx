import { useState } from 'react';
import { Text, View } from 'react-native';
import { SearchInput } from '../../../app/components/Search/SearchInput';
import { StaticSearchInput } from '../../../app/components/Search/StaticSearchInput';
import { SearchBar } from '../../../app/components/SearchBar';
import { ClearTextInput } from '../../../app/components/TextInput/ClearTextInput';
import { FloatingInput } from '../../../app/components/TextInput/FloatingInput';
import { PasswordFloatingInput } from '../../../app/components/TextInput/PasswordFloatingInput';
import { TextInput } from '../../../app/components/TextInput/TextInput';
import { strings } from '../../../app/services/translations';
import { lengthOf } from '../../../app/utils/texts';
import { Shown } from '../Shown';

export default function TextInputs() {
  const [phone, setPhone] = useState('138 0013 8000');
  const [empty, setEmpty] = useState('');
  const [password, setPassword] = useState('secret');
  const log = (what: string) => () => console.log(`pressed ${what}`);
  return (
    <>
      <Shown as="clearable">
        <ClearTextInput testID="clearable" value={phone} onChangeText={setPhone} style={{ textAlign: 'center' }} />
      </Shown>
      <Shown as="clearable, empty">
        <ClearTextInput value={empty} placeholder={strings('register.input_placeholder')} onChangeText={setEmpty} />
      </Shown>
      <Shown as="floating label: empty, filled, required with question, calling code">
        <FloatingInput testID="floating" label={strings('profile.title')} placeholder="Attending physician" />
        <FloatingInput
          label={strings('profile.addLink')}
          defaultValue="https://example.org/a/very/long/address/that/goes/on/and/on"
        />
        <FloatingInput
          required
          showToastIcon
          onPressToastIcon={log('question')}
          label={strings('common.email')}
          defaultValue="lin@example.org"
          validFormat
        />
        <FloatingInput required label={strings('common.phone')} />
        <FloatingInput label={strings('common.phone')} showText="+86 " defaultValue="13800138000" editable={false} />
      </Shown>
      <Shown as="password">
        <PasswordFloatingInput
          label={strings('common.password')}
          value={password}
          onChange={({ nativeEvent }) => setPassword(nativeEvent.text)}
        />
      </Shown>
      <Shown as="nearly full, too long: on its own, in a row, rounded, floating">
        <TextInput multiline value={phone} length={lengthOf(phone, 14)} onChangeText={setPhone} />
        <View style={{ flexDirection: 'row', alignItems: 'center' }}>
          <Text>{strings('common.phone')}</Text>
          <TextInput value={phone} length={lengthOf(phone, 8)} style={{ flex: 1 }} onChangeText={setPhone} />
        </View>
        <ClearTextInput value={phone} length={lengthOf(phone, 8)} onChangeText={setPhone} />
        <FloatingInput
          label={strings('common.phone')}
          value={phone}
          length={lengthOf(phone, 8)}
          onChangeText={setPhone}
        />
      </Shown>
      <Shown as="search: with button and Cancel, plain">
        <SearchInput autoFocus={false} inputRightSearchIcon onBtnPress={log('cancel')} searchValue="ketamine" />
        <SearchInput autoFocus={false} />
      </Shown>
      <Shown as="search field of a list: opens a screen, editable">
        <StaticSearchInput testID="static" placeholder={strings('common.search')} onPress={log('search')} />
        <StaticSearchInput touchable={false} placeholder={strings('common.search')} />
      </Shown>
      <Shown as="search row">
        <SearchBar autoFocus={false} placeholder={strings('common.search')} onBtnPress={log('cancel')} />
      </Shown>
    </>
  );
}
