/*
 * Draws the parts of an opportunity's detail page that state its facts: type and date, conference
 * time and place, numbers, and the institution behind it. The components are plain functions of
 * their props; they load nothing and hold no state, and the caller passes the language in. A
 * shared card gives an icon, a title and room for children, and the conference facts are built on
 * it. Facts that are missing are either left out or replaced by an invisible box, depending on
 * whether the layout around them relies on their place.
 */
import type { ReactNode } from 'react';
import { type StyleProp, Text, View, type ViewStyle } from 'react-native';
import { Address, getAddress } from '../../../components/Address';
import { IconAndText } from '../../../components/button/IconAndText';
import { InstitutionLogo } from '../../../components/InstitutionLogo';
import { Picture, type PictureSource } from '../../../components/Picture/Picture';
import { TouchableHighlightEx } from '../../../components/Pressable/TouchableHighlightEx';
import { useTheme } from '../../../context/ThemeManager';
import type { Language } from '../../../services/constants/locale';
import { strings } from '../../../services/translations';
import { inEitherLanguage, type NameByLanguage } from '../../../services/translations/byLanguage';
import type { InstitutionSummary } from '../../../state/group/institution';
import type { OpportunityDetail } from '../../../state/opportunity/opportunitySummary';
import { FontStyles } from '../../../theme/fonts';
import { Images } from '../../../theme/images';
import { OpportunityPictures } from '../../../theme/opportunityPictures';
import { createStyles, styleVariable } from '../../../theme/styleSheet';
import { formatDay, formatTime } from '../../../utils/datePatterns';
import { startEndDateFormat } from '../../../utils/dates';

interface RecordProps {
  data: OpportunityDetail;
  language: Language;
}

/**
 * `mapOpportunityTypes` is looked up by the type's `Name`, so a name without an entry yields no
 * text. The date is always written as year, month and day, whatever the language, and is left out
 * when there is none.
 */
export function OpporDetailTypeAndTime({
  data: { Type, PublishDate },
  language,
  mapOpportunityTypes,
}: RecordProps & { mapOpportunityTypes: Record<string, NameByLanguage | undefined> }) {
  useTheme();
  // Without a text the label is made transparent but stays in the row. The row spreads its
  // children with `space-between`, so if the label were removed, the date would be the only child
  // and move to the left edge.
  const type = inEitherLanguage(mapOpportunityTypes[Type?.Name ?? ''], language);
  return (
    <View style={styles.typeAndTime}>
      <Text numberOfLines={1} style={[styles.type, !type && styles.noType]}>
        {type}
      </Text>
      {PublishDate && (
        <Text style={styles.published}>
          {formatTime(PublishDate, 'yyyy-MM-dd')} {strings('common.post')}
        </Text>
      )}
    </View>
  );
}

interface CommonCardProps {
  titleImgSource: PictureSource;
  itemTitle: string;
  children: ReactNode;
  /**
   * Applied after `styles.fact` and so able to override it: the card of specialties passes a top
   * margin of 28, which replaces the usual 16.
   */
  containerStyle?: StyleProp<ViewStyle>;
}

/** One fact about an opportunity, with its icon. */
export function OpportunityDetailCommonCard({ titleImgSource, itemTitle, children, containerStyle }: CommonCardProps) {
  useTheme();
  return (
    <View style={[styles.fact, containerStyle]}>
      <Picture source={titleImgSource} style={styles.factIcon} />
      <View style={styles.factTexts}>
        <Text style={styles.factTitle}>{itemTitle}</Text>
        {children}
      </View>
    </View>
  );
}

/** When and where a conference takes place. */
export function ConferenceCards({ data, language }: RecordProps) {
  const { StartDate, EndDate, Country, State, City } = data;
  // Compares the formatted days, not the raw values, so that times of day don't matter. A start at
  // 9:00 and an end at 17:00 on the same day give equal texts, and the day is shown once instead
  // of as a range.
  const isOneDay = formatDay(StartDate, language) === formatDay(EndDate, language);
  const time = isOneDay ? formatDay(StartDate, language) : startEndDateFormat(StartDate, EndDate, language);
  return (
    <>
      <OpportunityDetailCommonCard
        titleImgSource={OpportunityPictures.opportunity_time}
        itemTitle={strings('opportunity.conference_time')}
      >
        <Text style={styles.factText}>{time}</Text>
      </OpportunityDetailCommonCard>
      <OpportunityDetailCommonCard
        titleImgSource={OpportunityPictures.opportunity_location}
        itemTitle={strings('common.location')}
      >
        <Text style={styles.factText}>{getAddress({ data: { Country, State, City }, language })}</Text>
      </OpportunityDetailCommonCard>
    </>
  );
}

/** How many places there are, and how long it lasts. A card alone takes half of the row. */
export function OpporSpotsAndDuration({
  data: { NumberWanted, NumberFulfilled, Duration },
}: Pick<RecordProps, 'data'>) {
  useTheme();
  // Zero counts as missing here, like undefined. Past this line at least one of the two numbers is
  // there, so the row below is never made of spacers alone.
  if (!NumberWanted && !Duration) return null;
  // A function that returns elements, not a component. A component defined inside the render would
  // be a new type each time, and React would mount its content anew.
  const card = (title: string, imgSource: PictureSource, text: string) => (
    <View style={styles.number}>
      <Text style={styles.factTitle}>{title}</Text>
      <IconAndText imgSource={imgSource} text={text} textColor={styleVariable('$fontColor2')} />
    </View>
  );
  // The row always ends up with two children of equal width. Both numbers give two cards; either
  // number alone gives its card and one spacer. With 5 wanted and 2 fulfilled the text begins with
  // "2/5", and with none fulfilled it is just "5". `Boolean` is needed around `NumberWanted`
  // because a bare 0 would otherwise be passed on as a child, and React Native doesn't accept a
  // number outside a `Text`.
  return (
    <View style={styles.numbers}>
      {Boolean(NumberWanted) &&
        card(
          strings('opportunity.spots'),
          Images.opportunity.opportunity_spots,
          `${NumberFulfilled ? `${NumberFulfilled}/` : ''}${NumberWanted} ${strings('common.people')}`,
        )}
      {Duration ? (
        card(
          strings('opportunity.refresher_time'),
          Images.opportunity.opportunity_days,
          `${Duration} ${strings('opportunity.days')}`,
        )
      ) : (
        <View style={styles.noNumber} />
      )}
      {!NumberWanted && <View style={styles.noNumber} />}
    </View>
  );
}

interface GroupCardProps {
  institution: InstitutionSummary;
  language: Language;
  /**
   * The card doesn't navigate by itself; where a press leads is up to the caller.
   */
  onPress: () => void;
}

/** Who offers the opportunity. */
export function GroupCard({ institution, language, onPress }: GroupCardProps) {
  useTheme();
  const { Id, Name, LogoFilename, LogoVersion } = institution;
  return (
    <TouchableHighlightEx
      testID="opportunity_group"
      accessibilityLabel={inEitherLanguage(Name, language)}
      onPress={onPress}
    >
      <View style={styles.group}>
        <InstitutionLogo id={Id} logoFilename={LogoFilename} logoVersion={LogoVersion} />
        <View style={styles.groupTexts}>
          <Text numberOfLines={1} style={styles.groupName}>
            {inEitherLanguage(Name, language)}
          </Text>
          <Address data={institution} language={language} customStyles={[styles.groupPlace]} />
        </View>
      </View>
    </TouchableHighlightEx>
  );
}

/**
 * `number` and `noNumber` must keep the same `flex`, or a card beside a spacer no longer takes
 * half of the row. `factTexts` sets the gap between a title and its content, so children of the
 * common card need no top margin of their own.
 */
const styles = createStyles({
  typeAndTime: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 12,
    marginTop: 12,
  },
  type: {
    flexShrink: 1,
    paddingHorizontal: 6,
    paddingVertical: 2,
    borderWidth: 1,
    borderColor: '$themeColor',
    borderRadius: 2,
    fontSize: 11,
    lineHeight: 15,
    color: '$themeColor',
  },
  noType: { opacity: 0 },
  published: { fontSize: 12, lineHeight: 16, color: '$grayDarkFont3' },
  fact: { flexDirection: 'row', marginTop: 16 },
  factIcon: { width: 20, height: 20 },
  factTexts: { flex: 1, gap: 8, marginLeft: 8 },
  factTitle: { fontSize: 14, lineHeight: 20, color: '$grayDarkFont3' },
  factText: { fontSize: 14, lineHeight: 20, color: '$fontColor2' },
  numbers: { flexDirection: 'row', gap: 12, marginTop: 20 },
  number: {
    flex: 1,
    gap: 8,
    padding: 12,
    borderWidth: 0.5,
    borderColor: '$borderColor2',
    borderRadius: 2,
    backgroundColor: '$backgroundThirdColor',
  },
  noNumber: { flex: 1 },
  group: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: 16,
    paddingVertical: 12,
    backgroundColor: '$backgroundThirdColor',
  },
  groupTexts: { flex: 1, marginLeft: 12 },
  groupName: { ...FontStyles.style.bold, fontSize: 14, lineHeight: 20, color: '$fontColor2' },
  groupPlace: { fontSize: 12, lineHeight: 18, color: '$grayDarkFont3' },
});
