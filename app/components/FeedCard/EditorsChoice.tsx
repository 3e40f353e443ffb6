import { memo } from 'react';
import { openScene } from '../../navigations/navigation';
import { inEitherLanguage, type NameByLanguage } from '../../services/translations/byLanguage';
import { CONFERENCE } from '../../state/opportunity/opportunityTypes';
import { startEndDateFormat } from '../../utils/dates';
import type { CardProps } from './cardProps';
import { EditorsChoiceFrame } from './EditorsChoiceFrame';

interface Props extends CardProps {
  /** The names of the kinds of opportunities; without them there is no card yet. */
  mapOpportunityTypes?: Record<string, NameByLanguage | undefined>;
}

/** An opportunity that the editors recommend. */
export const EditorsChoice = memo(function EditorsChoice({ item, language, index, style, mapOpportunityTypes }: Props) {
  if (!mapOpportunityTypes) return null;
  const { OpportunityType = '', StartDate, EndDate, EntityId } = item;
  const type = mapOpportunityTypes[OpportunityType];
  const dates = StartDate && EndDate ? startEndDateFormat(StartDate, EndDate, language) : '';
  return (
    <EditorsChoiceFrame
      testID={`feed_opportunity_${index}`}
      language={language}
      style={style}
      content={type ? `${inEitherLanguage(type, language)} | ${inEitherLanguage(item.SyncTitle, language)}` : ''}
      extra={OpportunityType === CONFERENCE ? dates : undefined}
      onPress={() => EntityId && openScene('opportunityDetail', { oId: EntityId })}
    />
  );
});
