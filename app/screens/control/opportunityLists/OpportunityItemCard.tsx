/*
 * Draws a sent application as a pressable card: the opportunity above, the status row below. The
 * upper part has two layouts, chosen by the opportunity's type: a conference shows its dates and
 * place, any other type the institution with its logo and the place beside it. The title can also
 * be translated; the request goes through the store, and the result comes back to the card as a
 * new entry in contentTranslated. Presses are passed to the parent with the whole application.
 */
import { memo } from 'react';
import { Text, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { getAddress } from '../../../components/Address';
import { CustomTabBarBadge } from '../../../components/Badge/CustomTabBarBadge';
import { InstitutionLogo } from '../../../components/InstitutionLogo';
import { OpportunityTitleTranslate } from '../../../components/Opportunity/OpportunityTitleTranslate';
import { Picture, type PictureSource } from '../../../components/Picture/Picture';
import { TouchableHighlightEx } from '../../../components/Pressable/TouchableHighlightEx';
import { useTheme } from '../../../context/ThemeManager';
import type { Language } from '../../../services/constants/locale';
import { inEitherLanguage } from '../../../services/translations/byLanguage';
import { opportunityTranslate } from '../../../state/opportunity/actions';
import type { Application } from '../../../state/opportunity/application';
import { CONFERENCE } from '../../../state/opportunity/opportunityTypes';
import type { RootState } from '../../../state/rootReducer';
import { FontStyles } from '../../../theme/fonts';
import { OpportunityPictures } from '../../../theme/opportunityPictures';
import { createStyles } from '../../../theme/styleSheet';
import { startEndDateFormat } from '../../../utils/dates';
import { cardStyles } from './cardStyles';
import { OpportunityCardBottom } from './OpportunityCardBottom';

interface Props {
  item: Application;
  language: Language;
  onPressCard: (application: Application) => void;
}

/**
 * Builds one row of icon and text. With an empty text it gives false, which React draws as
 * nothing, so no lonely icon and no margin remain. Callers can therefore pass on missing details
 * without checking them first.
 */
const line = (icon: PictureSource, text: string) =>
  text !== '' && (
    <View style={styles.line}>
      <Picture source={icon} style={styles.icon} />
      <Text numberOfLines={1} style={styles.lineText}>
        {text}
      </Text>
    </View>
  );

/** An application that the member has sent. */
export const OpportunityItemCard = memo(function OpportunityItemCard({ item, language, onPressCard }: Props) {
  // Needed although the result is unused: memo would otherwise hold back a card whose props have
  // not changed when the theme does.
  useTheme();
  return (
    <TouchableHighlightEx
      accessibilityLabel={item.OpportunityTitle}
      style={cardStyles.card}
      onPress={() => onPressCard(item)}
    >
      <View>
        <OpportunityItemOld item={item} language={language} />
        <OpportunityCardBottom item={item} language={language} />
      </View>
    </TouchableHighlightEx>
  );
});

/** The opportunity that it was sent to. */
function OpportunityItemOld({ item, language }: Omit<Props, 'onPressCard'>) {
  // Used for the translation only. The parameters of translateAction are named like the fields of
  // the payload, so renaming one of them would also rename the field that is sent.
  const dispatch = useDispatch();
  // The fallback keeps id a string, as the lookup in contentTranslated and translateId expect, for
  // an application without an OpportunityId.
  const { OpportunityId: id = '', OpportunityInstitution: institution, OpportunityType: type } = item;
  // Selects the entry of this one opportunity and not the whole map. useSelector compares by
  // reference, so a translation that arrives for another card does not draw this one again.
  const translation = useSelector(({ opportunity }: RootState) => opportunity.contentTranslated[id]);
  // Made once, ahead of the choice of layout, because both layouts use it: under the dates for a
  // conference, under the institution's name otherwise. It is false when getAddress finds nothing
  // to show.
  const place = line(
    OpportunityPictures.content_icon_place,
    getAddress({
      country: item.OpportunityCountry,
      state: item.OpportunityState,
      city: item.OpportunityCity,
      language,
    }),
  );
  // The row of dates needs both. With a start but no end, the text stays empty and line leaves the
  // row out.
  const { OpportunityStartDate: start, OpportunityEndDate: end } = item;
  return (
    <View style={styles.opportunity}>
      <View style={styles.texts}>
        <View style={styles.typeLine}>
          <Picture source={OpportunityPictures.type} style={styles.icon} />
          <Text numberOfLines={1} style={styles.lineText}>
            {inEitherLanguage(type?.DisplayText, language)}
          </Text>
        </View>
        <Text numberOfLines={2} style={styles.title}>
          {item.OpportunityTitle}
        </Text>
        <OpportunityTitleTranslate
          contentLang={item.TitleLang}
          language={language}
          translateId={id}
          translationObj={translation?.TitleTranslate}
          translateAction={(OpportunityId, LangCode) => dispatch(opportunityTranslate({ OpportunityId, LangCode }))}
        />
        {type?.Name === CONFERENCE ? (
          <>
            {line(
              OpportunityPictures.opportunity_icon_date,
              start && end ? startEndDateFormat(start, end, language) : '',
            )}
            {place}
          </>
        ) : (
          <View style={styles.institution}>
            <InstitutionLogo
              id={institution?.Id}
              logoFilename={institution?.LogoFilename}
              logoVersion={institution?.LogoVersion}
              logoStyle={styles.logo}
            />
            <View style={styles.institutionTexts}>
              <Text numberOfLines={1} style={styles.name}>
                {inEitherLanguage(institution?.Name, language)}
              </Text>
              {place}
            </View>
          </View>
        )}
      </View>
      <CustomTabBarBadge count={item.UnreadNum} containerStyle={styles.badge} />
    </View>
  );
}

/**
 * The texts take all the width that the badge leaves, and the badge's relative position keeps it
 * in the row instead of on top of them. In typeLine, line and institution the parts are centred,
 * while the outer row aligns to the top, so the badge stays beside the type however tall the texts
 * grow.
 */
const styles = createStyles({
  opportunity: {
    flexDirection: 'row',
    alignItems: 'flex-start',
    padding: 16,
    borderBottomWidth: 0.5,
    borderBottomColor: '$borderColor2',
  },
  texts: { flex: 1 },
  typeLine: { flexDirection: 'row', alignItems: 'center', marginBottom: 8 },
  title: { ...FontStyles.style.bold, fontSize: 16, lineHeight: 22, color: '$fontColor2' },
  line: { flexDirection: 'row', alignItems: 'center', marginTop: 8 },
  icon: { width: 14, height: 14, marginRight: 6 },
  lineText: { flex: 1, fontSize: 13, lineHeight: 18, color: '$commonDarkFont3' },
  institution: { flexDirection: 'row', alignItems: 'center', marginTop: 12 },
  logo: { width: 40, height: 40, borderRadius: 3 },
  institutionTexts: { flex: 1, marginLeft: 12 },
  name: { fontSize: 14, lineHeight: 20, color: '$fontColor2' },
  badge: { position: 'relative', top: 0, left: 0, marginLeft: 8 },
});
