import type { RankedInstitution } from '../../app/state/group/groupDetail';
import { type Institution, institutions } from './institutions';

/** Some institutions have a fixed rank on their own page. The others fill the places between them. */
export function rankedGroups(kind: string): RankedInstitution[] {
  const isPlaced = ({ facts }: Institution) => facts?.RankingType === kind && Boolean(facts.Ranking);
  const ofKind = institutions.filter(({ BusinessType }) => BusinessType === kind);
  const ranked = ofKind.filter((institution) => !isPlaced(institution));
  const placed = ofKind.filter(isPlaced).sort((one, other) => one.facts!.Ranking! - other.facts!.Ranking!);
  for (const institution of placed) ranked.splice(institution.facts!.Ranking! - 1, 0, institution);
  return ranked.map(({ summary: { Id, Name, ...others } }, index) => ({
    GroupId: Id,
    GroupName: Name,
    Ranking: index + 1,
    ...others,
  }));
}
