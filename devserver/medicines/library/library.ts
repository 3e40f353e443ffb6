import type { MedicineCategory, MedicineInfo, MedicineSummary } from '../../../app/state/medicine/medicineRecords';
import { categories, type Category } from './categories';
import { details, referencesOnly } from './details';
import type { MedicineEntry } from './medicineEntry';
import { otherMedicines } from './otherMedicines';
import { painMedicines } from './painMedicines';

const entriesByClass: Record<string, MedicineEntry[] | undefined> = { ...painMedicines, ...otherMedicines };

const summaryOf = ([kqvId, en, zh]: MedicineEntry): MedicineSummary => ({
  kqvId,
  Name: { ...(en && { en }), zh } as MedicineSummary['Name'],
});

const paragraph = (text?: string) => text && `<p>${text}</p>`;
const list = (items?: readonly string[]) => items && `<ul>${items.map((item) => `<li>${item}</li>`).join('')}</ul>`;

function infoOf(entry: MedicineEntry, { cautions, reactions }: Category): MedicineInfo {
  const [id, , , indications, dosage] = entry;
  const { Name } = summaryOf(entry);
  if (referencesOnly[id]) return { Name, Reference: referencesOnly[id] };
  if (!indications) return { Name };
  return {
    Name,
    DosageHtmlContent: paragraph(dosage),
    IndicationsHtmlContent: paragraph(indications),
    ContraindicationsHtmlContent: list(cautions),
    AdverseReactions: reactions,
    ...details[id],
  };
}

/** The medicines of a class, or of one part of it. */
export function medicinesIn(primaryId: string, secondaryId?: string): MedicineSummary[] {
  const category = categories.find(({ id }) => id === primaryId);
  const parts = secondaryId ? [secondaryId] : [primaryId, ...Object.keys(category?.secondary ?? {})];
  return parts.flatMap((part) => entriesByClass[part] ?? []).map(summaryOf);
}

export const primaryCategories: MedicineCategory[] = categories.map(({ id, title, pandect, secondary, count }) => ({
  PrimaryId: id,
  Title: title,
  Pandect: pandect,
  HasSecondary: Boolean(secondary),
  MedicineCount: count ?? medicinesIn(id).length,
}));

export const secondaryCategories = (primaryId: string): MedicineCategory[] =>
  Object.entries(categories.find(({ id }) => id === primaryId)?.secondary ?? {}).map(([id, title]) => ({
    SecondaryId: id,
    Title: title,
    MedicineCount: medicinesIn(primaryId, id).length,
  }));

export const allMedicines = categories.flatMap(({ id }) => medicinesIn(id));

const infos = new Map(
  categories.flatMap((category) =>
    [category.id, ...Object.keys(category.secondary ?? {})]
      .flatMap((part) => entriesByClass[part] ?? [])
      .map((entry) => [entry[0], infoOf(entry, category)] as const),
  ),
);
export const medicineInfo = (id: string) => infos.get(id);
