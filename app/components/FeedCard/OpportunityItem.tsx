import { memo } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { useTheme } from '../../context/ThemeManager';
import { openScene } from '../../navigations/navigation';
import { getNameFromObj } from '../../services/translations/byLanguage';
import { opportunityTranslate } from '../../state/opportunity/actions';
import type { OpportunitySummary } from '../../state/opportunity/opportunitySummary';
import type { RootState } from '../../state/rootReducer';
import { FontStyles } from '../../theme/fonts';
import { Images } from '../../theme/images';
import { opportunityColor } from '../../theme/palette';
import { createStyles } from '../../theme/styleSheet';
import { startEndDateFormat } from '../../utils/dates';
import { getAddress } from '../Address';
import { SearchedText } from '../GlobalSearch/SearchedText';
import { InstitutionLogo } from '../InstitutionLogo';
import { OpportunityCardFooter } from '../Opportunity/OpportunityCardFooter';
import { OpportunityTitleTranslate } from '../Opportunity/OpportunityTitleTranslate';
import { Picture } from '../Picture/Picture';
import { TouchableHighlightEx } from '../Pressable/TouchableHighlightEx';
import type { Marking } from './cardProps';

/** Which field of the record holds what the card shows. Some lists use other names. */
const FIELD_NAMES = {
  type: 'Type',
  institution: 'Institution',
  country: 'Country',
  state: 'State',
  city: 'City',
  startDate: 'StartDate',
  endDate: 'EndDate',
  title: 'Title',
};

interface Props extends Marking {
  item: OpportunitySummary;
  language: 'en' | 'zh';
  /** Off: only the title shows. */
  showInstitution?: boolean;
  paramsName?: Record<keyof typeof FIELD_NAMES, string>;
  isDraft?: boolean;
  pressDisabled?: boolean;
  logoPressDisabled?: boolean;
  /** Called once the opportunity is open. */
  onEventHandle?: () => void;
  /** The id under which the title's translation is kept. */
  translateId?: string;
  style?: StyleProp<ViewStyle>;
}

function readFields(item: OpportunitySummary, names: Record<keyof typeof FIELD_NAMES, string>) {
  const field = <Name extends keyof OpportunitySummary>(name: string) =>
    (item as unknown as Record<string, OpportunitySummary[Name]>)[name];
  return {
    isConference: field<'Type'>(names.type)?.Name === 'Conference',
    institution: field<'Institution'>(names.institution),
    place: {
      country: field<'Country'>(names.country),
      state: field<'State'>(names.state),
      city: field<'City'>(names.city),
    },
    start: field<'StartDate'>(names.startDate),
    end: field<'EndDate'>(names.endDate),
    title: field<'Title'>(names.title),
  };
}

/** The card of an opportunity in every list of opportunities. */
export const OpportunityItem = memo(function OpportunityItem({
  item,
  language,
  searchValue,
  highlightWords,
  showInstitution = true,
  paramsName = FIELD_NAMES,
  isDraft = false,
  translateId = item.kqvId,
  ...props
}: Props) {
  useTheme();
  const dispatch = useDispatch();
  const translation = useSelector((state: RootState) => state.opportunity.contentTranslated[translateId]);
  const { isConference, institution, place, start, end, title } = readFields(item, paramsName);
  const searched = { searchValue, highlightWords };
  const hasInstitution = showInstitution && !isConference;
  const grey = isDraft && styles.draft;

  const open = () => {
    openScene('opportunityDetail', { oId: item.kqvId });
    props.onEventHandle?.();
  };
  return (
    <TouchableHighlightEx
      accessibilityLabel={title}
      disabled={props.pressDisabled}
      style={[styles.frame, props.style]}
      onPress={open}
    >
      <View style={styles.card}>
        {hasInstitution && (
          <View style={styles.band}>
            <InstitutionLogo
              id={institution?.Id}
              logoFilename={institution?.LogoFilename}
              logoVersion={institution?.LogoVersion}
              disabled={props.logoPressDisabled}
              logoStyle={styles.logo}
            />
            <SearchedText
              {...searched}
              numberOfLines={1}
              style={[styles.institution, grey]}
              text={getNameFromObj(institution, language)}
            />
          </View>
        )}
        <View style={[styles.body, !hasInstitution && styles.bodyAlone]}>
          <SearchedText {...searched} numberOfLines={2} style={[styles.title, grey]} text={title} />
          {!isDraft && (
            <OpportunityTitleTranslate
              contentLang={item.TitleLang}
              language={language}
              translateId={translateId}
              translationObj={translation?.TitleTranslate}
              translateAction={(OpportunityId, LangCode) => dispatch(opportunityTranslate({ OpportunityId, LangCode }))}
            />
          )}
          {hasInstitution && <OpportunityCardFooter item={item} />}
          {isConference && (
            <>
              <SearchedText
                {...searched}
                numberOfLines={1}
                style={[styles.line, grey]}
                text={startEndDateFormat(start, end, language)}
              />
              <View style={styles.place}>
                <Picture source={Images.opportunity.location} style={styles.placeIcon} />
                <SearchedText
                  {...searched}
                  numberOfLines={1}
                  style={[styles.placeText, grey]}
                  text={getAddress({ ...place, language })}
                />
              </View>
            </>
          )}
        </View>
      </View>
    </TouchableHighlightEx>
  );
});

const styles = createStyles({
  frame: {
    borderRadius: 8,
    backgroundColor: '$backgroundThirdColor',
    borderWidth: 0.5,
    borderColor: '$borderColor2',
    shadowColor: '$shadowColorD8E',
    shadowOffset: { width: 0, height: 2 },
    shadowOpacity: 0.4,
    shadowRadius: 6,
  },
  card: { borderRadius: 8, overflow: 'hidden', backgroundColor: '$backgroundThirdColor' },
  band: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 52,
    paddingHorizontal: 16,
    borderBottomWidth: 0.5,
    borderBottomColor: '$borderColor2',
  },
  logo: { width: 20, height: 20 },
  institution: { flex: 1, marginLeft: 8, fontSize: 14, lineHeight: 20, color: '$commonDarkFont2' },
  body: { paddingHorizontal: 16, paddingTop: 12, paddingBottom: 16 },
  bodyAlone: { paddingTop: 16 },
  title: { ...FontStyles.style.bold, fontSize: 16, lineHeight: 22, color: '$fontColor2' },
  line: { marginTop: 12, fontSize: 13, lineHeight: 18, color: '$commonDarkFont3' },
  place: { flexDirection: 'row', alignItems: 'center', marginTop: 6 },
  placeIcon: { width: 14, height: 14 },
  placeText: { flex: 1, marginLeft: 6, fontSize: 13, lineHeight: 18, color: '$commonDarkFont3' },
  draft: { color: opportunityColor.draftColor },
});
