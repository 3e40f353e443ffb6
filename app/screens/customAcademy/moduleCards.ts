import type { ComponentType } from 'react';
import { ACADEMY_CONTENTS_TYPE } from '../../state/customAcademy/academyRecord';
import { AcademyExpertCard } from './cards/AcademyExpertCard';
import { AcademyFeaturedContentCard } from './cards/AcademyFeaturedContentCard';
import { AcademyMedicalCaseCard } from './cards/AcademyMedicalCaseCard';
import { ActivitySmallCard } from './cards/ActivitySmallCard';
import { AcademyCourseCard } from './cards/AcademyCourseCard';
import type { CardProps } from './cards/cardProps';
import { GuidelineCard } from './cards/GuidelineCard';
import { OfficialUpdatesCard } from './cards/OfficialUpdatesCard';
import { SurgeryCard } from './cards/SurgeryCard';
import { withNewLabel } from './withNewLabel';

type Card = ComponentType<CardProps<never>>;

interface ModuleCards {
  Card: Card;
  /** The same with the label NEW. */
  LabelledCard: Card;
  /** The cards stand side by side. */
  horizontal: boolean;
  eventId: string;
  testID: string;
}

const cards = <Item extends object>(
  itemComponent: ComponentType<CardProps<Item>>,
  testID: string,
  { horizontal = true, eventId = 'tab_special_academy_article' } = {},
): ModuleCards => ({
  Card: itemComponent as unknown as Card,
  LabelledCard: withNewLabel(itemComponent, { canShowNewLabel: true }) as unknown as Card,
  horizontal,
  eventId,
  testID,
});

const kind = ACADEMY_CONTENTS_TYPE;

/** How the page of an academy draws each kind of module, the banners apart. */
export const moduleCards: Partial<Record<string, ModuleCards>> = {
  [kind.Expert]: cards(AcademyExpertCard, 'expert'),
  [kind.OfficialUpdates]: cards(OfficialUpdatesCard, 'official_updates'),
  [kind.FeaturedContent]: cards(AcademyFeaturedContentCard, 'featured_content'),
  [kind.Surgery]: cards(SurgeryCard, 'surgery'),
  [kind.MedicalCase]: cards(AcademyMedicalCaseCard, 'medical_case', { horizontal: false }),
  [kind.Course]: cards(AcademyCourseCard, 'course', { eventId: 'tap_special_academy_courses' }),
  [kind.Guideline]: cards(GuidelineCard, 'guide_line', { eventId: 'tap_special_academy_guides' }),
  [kind.MedicineFrontier]: cards(ActivitySmallCard, 'medicine_frontier', { horizontal: false }),
};
