import { memo } from 'react';
import { openScene } from '../../navigations/navigation';
import { strings } from '../../services/translations';
import { inEitherLanguage } from '../../services/translations/byLanguage';
import type { CardProps } from './cardProps';
import { EditorsChoiceFrame } from './EditorsChoiceFrame';

/** A clinical guideline that the editors recommend. */
export const EditChoiceGuide = memo(function EditChoiceGuide({ item, language, index, style }: CardProps) {
  const setter = inEitherLanguage(item.GuideSetter, language);
  return (
    <EditorsChoiceFrame
      testID={`feed_guide_${index}`}
      language={language}
      style={style}
      content={`${strings('control.guideBook')} | ${inEitherLanguage(item.SyncTitle, language)}`}
      extra={setter ? `${strings('academy.author')}: ${setter}` : undefined}
      onPress={() => item.EntityId && openScene('guideDetail', { GuideId: item.EntityId })}
    />
  );
});
