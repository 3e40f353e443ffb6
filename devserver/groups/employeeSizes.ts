/** The sizes that the page of an institution can tell. */
export const employeeSizes = [
  { Name: 'Small', DisplayText: { en: '1 - 50', zh: '1 - 50 人' } },
  { Name: 'Medium', DisplayText: { en: '51 - 500', zh: '51 - 500 人' } },
  { Name: 'Large', DisplayText: { en: '501 - 2,000', zh: '501 - 2000 人' } },
  { Name: 'Huge', DisplayText: { en: 'More than 2,000', zh: '2000 人以上' } },
];
