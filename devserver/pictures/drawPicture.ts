const palettes = [
  ['#CDF2F9', '#07BFE3'],
  ['#E6F7EF', '#0FBC5C'],
  ['#FFF2EF', '#FF6D3A'],
  ['#F1F4FF', '#7069E8'],
  ['#FFF7E6', '#FFBA15'],
  ['#EBFAFD', '#0BA2BF'],
];

const numberOf = (text: string) => [...text].reduce((sum, letter) => (sum * 31 + letter.charCodeAt(0)) >>> 0, 7);

/** Stands in for a picture that nobody has uploaded: the same colours and shapes each time for the same name. */
export function drawPicture(key: string) {
  if (!/\.(jpe?g|png|webp|svg)$/i.test(key)) return undefined;
  const number = numberOf(key);
  const [light, strong] = palettes[number % palettes.length];
  const circle = (index: number) => {
    const part = (number >>> (index * 5)) % 32;
    return `<circle cx="${part * 12}" cy="${40 + ((part * 53) % 200)}" r="${30 + part * 2}" fill="${strong}" opacity="0.${index + 1}"/>`;
  };
  return (
    `<svg xmlns="http://www.w3.org/2000/svg" width="400" height="280" viewBox="0 0 400 280">` +
    `<rect width="400" height="280" fill="${light}"/>${[0, 1, 2].map(circle).join('')}</svg>`
  );
}
