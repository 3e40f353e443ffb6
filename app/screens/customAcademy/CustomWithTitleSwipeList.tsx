/*
 * Draws one module under its title, either as a horizontal strip or as a column. The module's
 * ContentType picks an entry of moduleCards, which decides the direction, the card component, the
 * event and the test id. hasMore decides whether the title gets a "More", whose press hands the
 * module back to the caller.
 */
import { View } from 'react-native';
import { HorizontalList } from '../../components/List/HorizontalList';
import { RowBoundary } from '../../components/List/RowBoundary';
import { CustomModuleHeader } from '../../components/ModuleHeader/CustomModuleHeader';
import type { Language } from '../../services/constants/locale';
import { inEitherLanguage } from '../../services/translations/byLanguage';
import {
  ACADEMY_CONTENTS_TYPE,
  type AcademyArticle,
  type AcademyModule,
} from '../../state/customAcademy/academyRecord';
import { createStyles } from '../../theme/styleSheet';
import { opensList } from './cards/AcademyMedicalCaseCard';
import { moduleCards } from './moduleCards';

interface Props {
  item: AcademyModule;
  /** The items shown here; the module may have more. */
  data?: readonly object[];
  language: Language;
  academyName?: string;
  refreshDate?: number;
  /** With more items than this there is a "More", too. */
  maxLength?: number;
  onPressMore: (module: AcademyModule) => void;
}

/**
 * The index keeps keys unique when an item comes twice or has no kqvId; two items without one
 * become undefined0 and undefined1.
 */
const keyOf = (item: unknown, index: number) => `${(item as { kqvId?: string }).kqvId}${index}`;

/**
 * Called after data has been found to have items. AcademyModules fills data from Content only if
 * that is an array, which is what the call to some relies on.
 */
function hasMore({ item, data, language, maxLength }: Props) {
  const isCases = item.ContentType === ACADEMY_CONTENTS_TYPE.MedicalCase;
  // Such a case is the way to the whole list.
  if (isCases && (item.Content as AcademyArticle[]).some((one) => opensList(one, language))) return false;
  // HasMore from the server is enough by itself. Otherwise the count must exceed maxLength: with
  // 3, three items give no "More" and four do. Without a maxLength only HasMore counts.
  return Boolean(item.HasMore) || (maxLength !== undefined && (data?.length ?? 0) > maxLength);
}

/** A module of an academy: its title, and a card for each item. */
export function CustomWithTitleSwipeList(props: Props) {
  const { item: module, data, language, academyName, refreshDate, onPressMore } = props;
  // A content type without an entry draws nothing, not even its title, and so does a module
  // without items.
  const drawn = moduleCards[module.ContentType];
  if (!drawn || !data?.length) return null;

  const { horizontal, eventId, testID } = drawn;
  const Card = module.ShowNewLabel ? drawn.LabelledCard : drawn.Card;
  // Shared by the strip and the column, so both give a card the same props. isLast goes by the
  // items shown here, not by all those in the module.
  const renderCard = (item: object, index: number) => (
    <Card
      item={item as never}
      index={index}
      language={language}
      eventId={eventId}
      academyName={academyName}
      refreshDate={refreshDate}
      isLast={index === data.length - 1}
      testID={testID}
      ContentListItem={module}
    />
  );
  return (
    <View>
      <CustomModuleHeader
        title={inEitherLanguage(module.Name, language)}
        testID={`${testID}_more`}
        containerStyle={styles.header}
        onPressMore={hasMore(props) ? () => onPressMore(module) : undefined}
      />
      {horizontal ? (
        <HorizontalList
          data={data}
          keyExtractor={keyOf}
          renderItem={({ item, index }) => renderCard(item, index)}
          listStyle={styles.strip}
        />
      ) : (
        <View style={styles.column}>
          {data.map((item, index) => (
            <RowBoundary key={keyOf(item, index)} item={item}>
              {renderCard(item, index)}
            </RowBoundary>
          ))}
        </View>
      )}
    </View>
  );
}

const styles = createStyles({
  header: { marginBottom: 14, paddingHorizontal: 16 },
  strip: { paddingRight: 0 },
  column: { paddingHorizontal: 16 },
});
