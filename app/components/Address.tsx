import { memo } from 'react';
import { type StyleProp, Text, type TextStyle } from 'react-native';
import { useTheme } from '../context/ThemeManager';
import type { Language } from '../services/constants/locale';
import { strings } from '../services/translations';
import { inEitherLanguage, type NameByLanguage } from '../services/translations/byLanguage';
import { createStyles } from '../theme/styleSheet';

type Part = NameByLanguage | null;

interface Place {
  country?: Part;
  state?: Part;
  city?: Part;
  district?: Part;
  /** A record of the server, which takes the place of the four parts. */
  data?: { Country?: Part; State?: Part; City?: Part; District?: Part } | null;
  language: Language;
  /** Says that no place is known, in place of an empty text. */
  showNoAddressText?: boolean;
}

/** A place on one line, in the order that the language gives it. */
export function getAddress({ data, language, showNoAddressText, ...parts }: Place) {
  const { Country, State, City, District } = data ?? {
    Country: parts.country,
    State: parts.state,
    City: parts.city,
    District: parts.district,
  };
  const names = {
    country: inEitherLanguage(Country, language),
    state: inEitherLanguage(State, language),
    city: inEitherLanguage(City, language),
    district: inEitherLanguage(District, language),
  };
  if (!Object.values(names).some(Boolean)) return showNoAddressText ? strings('profile.noLocationInfo') : '';
  return strings('common.addressFormat', names)
    .replace(/\s{2,}/g, ' ')
    .trim();
}

interface Props extends Place {
  numberOfLines?: number;
  customStyles?: StyleProp<TextStyle>[];
}

export const Address = memo(function Address({ numberOfLines = 1, customStyles, ...place }: Props) {
  useTheme();
  return (
    <Text numberOfLines={numberOfLines} style={[styles.text, customStyles]}>
      {getAddress(place)}
    </Text>
  );
});

const styles = createStyles({ text: { lineHeight: 20, color: '$commonDarkFont2' } });
