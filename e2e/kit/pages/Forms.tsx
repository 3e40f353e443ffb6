import { useEffect, useRef, useState } from 'react';
import { Text } from 'react-native';
import { Picker } from '../../../app/components/DatePicker/Picker';
import { FormLabel } from '../../../app/components/Form/FormLabel';
import { ValidatorFormControl } from '../../../app/components/Form/ValidatorFormControl';
import { FormItem } from '../../../app/components/FormItem';
import { PickerItem as ProfileFormItem, type PickerItemHandle } from '../../../app/components/Profile/PickerItem';
import { useLanguage } from '../../../app/context/useLanguage';
import { strings } from '../../../app/services/translations';
import { Shown } from '../Shown';

const sources = {
  public: { en: 'Public funds', zh: '公共基金' },
  own: { en: 'Own means', zh: '自筹' },
};

export default function Forms() {
  const language = useLanguage();
  const place = useRef<PickerItemHandle>(null);
  const [open, setOpen] = useState(false);
  const [month, setMonth] = useState('2021-11');
  useEffect(() => {
    place.current?.backHandler({
      country: { en: 'USA', zh: '美国' },
      state: { en: 'Massachusetts', zh: '马萨诸塞州' },
      city: { en: 'Boston', zh: '波士顿' },
    });
  }, []);
  const report = (field?: string, value?: string) => console.log(`${field}: "${value}"`);
  return (
    <>
      <Shown as="form rows: chosen, to choose, disabled, long, own right part">
        <FormItem label={strings('common.phone')} value="138 0013 8000" />
        <FormItem required label={strings('common.email')} placeholder={strings('common.search')} />
        <FormItem disabled label={strings('common.phone')} value="138 0013 8000" />
        <FormItem label="Hospital or institution" value="The First Affiliated Hospital of a Large University" />
        <FormItem label="Own" renderCustomComponent={<Text style={{ color: 'gray' }}>own</Text>} />
      </Shown>
      <Shown as="profile rows: empty, chosen place, text only">
        <ProfileFormItem required itemNameText={strings('userInfo.hospital')} />
        <ProfileFormItem required ref={place} itemNameText={strings('userInfo.hospital')} />
        <ProfileFormItem textOnly noBorder itemNameText={strings('profile.title')} contentText="Attending physician" />
      </Shown>
      <Shown as="validated controls: wrong, filled, select, long text">
        <FormLabel required label={strings('common.email')} />
        <ValidatorFormControl
          required
          testID="email"
          field="email"
          placeholder={strings('common.email')}
          onChange={report}
        />
        <FormLabel label={strings('common.phone')} />
        <ValidatorFormControl field="phone" value="13800138000" onChange={report} />
        <FormLabel label="Funds" />
        <ValidatorFormControl
          type="select"
          field="funds"
          placeholder="Choose"
          options={sources}
          language={language}
          onChange={report}
        />
        <FormLabel label="Reason" />
        <ValidatorFormControl type="textarea" field="reason" placeholder="Why" onChange={report} />
      </Shown>
      <Shown as="year and month">
        <Text testID="open_picker" style={{ color: 'gray' }} onPress={() => setOpen(true)}>
          {month}
        </Text>
        {open && (
          <Picker
            visible
            date={month}
            language={language}
            onConfig={(chosen) => {
              setMonth(chosen);
              setOpen(false);
            }}
            onCancel={() => setOpen(false)}
            onRequestClose={() => setOpen(false)}
          />
        )}
      </Shown>
    </>
  );
}
