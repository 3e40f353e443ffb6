import { blankLocation } from './blankLocation';

/** Camera data with an orientation and a latitude, behind the beginning of a picture. */
function pictureOf(littleEndian: boolean) {
  const bytes = new Uint8Array(220).fill(7);
  const start = 20;
  const view = new DataView(bytes.buffer, start);
  const entry = (at: number, tag: number, type: number, count: number, value: number) => {
    view.setUint16(at, tag, littleEndian);
    view.setUint16(at + 2, type, littleEndian);
    view.setUint32(at + 4, count, littleEndian);
    view.setUint32(at + 8, value, littleEndian);
  };
  bytes.set(new TextEncoder().encode(littleEndian ? 'II*\0' : 'MM\0*'), start);
  view.setUint32(4, 8, littleEndian);
  view.setUint16(8, 2, littleEndian);
  entry(10, 0x0112, 3, 1, 6);
  entry(22, 0x8825, 4, 1, 40);
  view.setUint16(40, 1, littleEndian);
  entry(42, 2, 5, 3, 60);
  for (let at = 60; at < 84; at += 4) view.setUint32(at, 31, littleEndian);
  return bytes;
}

test.each([true, false])('the place goes, everything else stays (little endian: %s)', (littleEndian) => {
  const bytes = pictureOf(littleEndian);
  const before = bytes.slice();
  expect(blankLocation(bytes)).toBe(true);
  expect([...bytes.subarray(62, 74), ...bytes.subarray(80, 104)]).toEqual(Array(36).fill(0));
  expect(bytes.subarray(0, 60)).toEqual(before.subarray(0, 60));
  expect(bytes.subarray(104)).toEqual(before.subarray(104));
});

test('the place written as text goes as well, and other files stay as they are', () => {
  const text = '<x exif:GPSLatitude="31,13.5N" a="b"><exif:GPSLongitude>121,28E</exif:GPSLongitude></x>';
  const bytes = new TextEncoder().encode(text);
  expect(blankLocation(bytes)).toBe(true);
  expect(new TextDecoder().decode(bytes)).toBe(
    '<x exif:GPSLatitude="        " a="b"><exif:GPSLongitude>       </exif:GPSLongitude></x>',
  );
  const other = new TextEncoder().encode('II*\0 and MM\0* are only letters here');
  const same = other.slice();
  expect(blankLocation(other)).toBe(false);
  expect(other).toEqual(same);
});
