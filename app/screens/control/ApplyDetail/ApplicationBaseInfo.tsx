/*
 * Draws the head of an opportunity: a logo and a title in one row, and below them two short lines,
 * each an icon with a text. The type of the opportunity chooses the lines: a conference gives its
 * place and then its dates, anything else its institution and then its place. The lines are left
 * out as long as the application has no status. Everything comes from the application passed in,
 * and no state is kept.
 */
import { StyleSheet, Text, View } from 'react-native';
import { getAddress } from '../../../components/Address';
import { InstitutionLogo } from '../../../components/InstitutionLogo';
import { Picture, type PictureSource } from '../../../components/Picture/Picture';
import type { Language } from '../../../services/constants/locale';
import { inEitherLanguage } from '../../../services/translations/byLanguage';
import type { ApplicationDetail } from '../../../state/opportunity/application';
import { CONFERENCE } from '../../../state/opportunity/opportunityTypes';
import { OpportunityPictures } from '../../../theme/opportunityPictures';
import { ThemeColors } from '../../../theme/palette';
import { startEndDateFormat } from '../../../utils/dates';

interface Props {
  data: ApplicationDetail;
  language: Language;
}

/**
 * Called as a function and not used as a component, so it returns an element that can be kept in a
 * variable and put into either layout. The text stays on one line and is cut when it is too long.
 */
const line = (icon: PictureSource, text: string) => (
  <View style={styles.line}>
    <Picture source={icon} style={styles.icon} />
    <Text numberOfLines={1} style={styles.text}>
      {text}
    </Text>
  </View>
);

/** The place, with the dates of a conference or the institution of any other opportunity. */
function SubOpportDesc({ data, language }: Props) {
  // The institution may be missing, which is why its name is read with a question mark further
  // down.
  const { OpportunityInstitution, OpportunityStartDate: start, OpportunityEndDate: end, OpportunityType } = data;
  const address = getAddress({ country: data.Country, state: data.State, city: data.City, language });
  const place = line(OpportunityPictures.content_icon_white_place, address);
  if (OpportunityType === CONFERENCE) {
    // A range needs both ends. With only a start date the text is empty, and the line shows its
    // icon alone.
    const days = start && end ? startEndDateFormat(start, end, language) : '';
    return (
      <>
        {place}
        {line(OpportunityPictures.opportunity_icon_white_date, days)}
      </>
    );
  }
  return (
    <>
      {line(
        OpportunityPictures.opportunity_icon_white_hospital,
        inEitherLanguage(OpportunityInstitution?.Name, language),
      )}
      {place}
    </>
  );
}

/** The opportunity in white, for a coloured ground. */
export function ApplicationBaseInfo({ data, language }: Props) {
  // Without an institution the logo still gets its place in the row, with undefined for its id and
  // file, so the title does not move.
  const { OpportunityInstitution: institution } = data;
  return (
    <>
      <View style={styles.row}>
        <InstitutionLogo
          disabled
          id={institution?.Id}
          logoFilename={institution?.LogoFilename}
          logoVersion={institution?.LogoVersion}
          logoStyle={styles.logo}
        />
        <Text numberOfLines={2} style={styles.title}>
          {data.OpportunityTitle}
        </Text>
      </View>
      {data.Status && (
        <View style={styles.lines}>
          <SubOpportDesc data={data} language={language} />
        </View>
      )}
    </>
  );
}

/**
 * The title and the text of a line take the width that the logo or icon leaves. In a line that is
 * everything but 20: 14 for the icon and 6 for its margin.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  logo: { width: 50, height: 50, borderRadius: 3 },
  title: { flex: 1, marginLeft: 12, fontSize: 16, lineHeight: 22, color: ThemeColors.white },
  lines: { marginTop: 16 },
  line: { flexDirection: 'row', alignItems: 'center', marginTop: 4 },
  icon: { width: 14, height: 14, marginRight: 6 },
  text: { flex: 1, fontSize: 12, lineHeight: 18, color: ThemeColors.white },
});
