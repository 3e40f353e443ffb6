/** Bytes of one value of each type that camera data knows. */
const TYPE_SIZES = [0, 1, 1, 2, 4, 8, 1, 1, 2, 4, 8, 4, 8];
const ENTRY_SIZE = 12;
const LOCATION_TAG = 0x8825;

const codes = (text: string) => [...text].map((letter) => letter.charCodeAt(0));
/** How camera data begins, in its two orders of bytes. Its positions count from there. */
const CAMERA_DATA = [codes('II*\0'), codes('MM\0*')];
const LOCATION_TEXT = codes('exif:GPS');

function placesOf(pattern: number[], bytes: Uint8Array) {
  const places = [];
  for (let at = bytes.indexOf(pattern[0]); at >= 0; at = bytes.indexOf(pattern[0], at + 1))
    if (pattern.every((byte, offset) => bytes[at + offset] === byte)) places.push(at);
  return places;
}

/** Empties the directory of the location, to which the first directory points. */
function blankCameraData(bytes: Uint8Array, start: number) {
  const view = new DataView(bytes.buffer, bytes.byteOffset + start, bytes.byteLength - start);
  const littleEndian = bytes[start] === CAMERA_DATA[0][0];
  const short = (at: number) => view.getUint16(at, littleEndian);
  const long = (at: number) => view.getUint32(at, littleEndian);
  const entriesOf = (directory: number) =>
    Array.from({ length: short(directory) }, (_, index) => directory + 2 + index * ENTRY_SIZE);

  const pointer = entriesOf(long(4)).find((entry) => short(entry) === LOCATION_TAG);
  if (pointer === undefined) return false;
  const directory = long(pointer + 8);
  for (const entry of entriesOf(directory)) {
    const size = (TYPE_SIZES[short(entry + 2)] ?? 0) * long(entry + 4);
    const value = start + long(entry + 8);
    if (size > 4) bytes.fill(0, value, value + size);
    bytes.fill(0, start + entry, start + entry + ENTRY_SIZE);
  }
  view.setUint16(directory, 0);
  return true;
}

/** Empties the text behind a name, between quotes or between tags. */
function blankText(bytes: Uint8Array, name: number) {
  const next = (marks: number[], from: number) => {
    let at = from;
    while (at < bytes.length && !marks.includes(bytes[at])) at++;
    return at;
  };
  const begin = next(codes('">'), name) + 1;
  bytes.fill(codes(' ')[0], begin, next(codes('"<'), begin));
}

/**
 * Blanks the place where a picture was taken, in any picture format. No other byte changes or moves. Tells whether the
 * picture named a place.
 */
export function blankLocation(bytes: Uint8Array) {
  const texts = placesOf(LOCATION_TEXT, bytes);
  texts.forEach((name) => blankText(bytes, name));
  const blanked = CAMERA_DATA.flatMap((beginning) => placesOf(beginning, bytes)).filter((start) => {
    try {
      return blankCameraData(bytes, start);
    } catch {
      // It only looked like camera data.
      return false;
    }
  });
  return texts.length + blanked.length > 0;
}
