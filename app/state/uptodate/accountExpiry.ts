interface Asset {
  assetKey?: { assetId?: string };
  data: { isExpired?: boolean; expirationDate?: string };
}

const MONTHS = 'January February March April May June July August September October November December'.split(' ');

/** A day as the site writes it: "March 5, 2024". */
function isDay(text = '') {
  const [, name, day, year] = /^([A-Z][a-z]+) ([1-9]\d?), (\d{4})$/.exec(text) ?? [];
  const month = MONTHS.indexOf(name);
  return month >= 0 && new Date(Number(year), month, Number(day)).getMonth() === month;
}

/** Whether the site says that the account has expired. Throws when the site's answer is none that it gives to a sign-in. */
export function isUtdAccountExpired(bodyData?: string) {
  if (!bodyData) return false;
  const { assetList } = JSON.parse(bodyData) as { assetList: Asset[] };
  return assetList
    .filter(({ assetKey }) => assetKey?.assetId === 'sessionManagerInfo')
    .some(({ data }) => data.isExpired === true && isDay(data.expirationDate));
}
