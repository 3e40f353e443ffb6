/*
 * Shows the levels of a medal in a carousel, with a row of marks below it when there is more than
 * one. A change of page is kept here for the marks and passed on to the parent, which can then
 * show the text of that level.
 */
import { useState } from 'react';
import { Carousel, PageMarks } from '../../../components/Banner/Carousel';
import { Medal } from '../../../components/Learn/Medal';
import type { MedalLevel } from '../../../state/point/pointTypes';
import { createStyles } from '../../../theme/styleSheet';

const ITEM_WIDTH = 200;
/**
 * Also the side of the square medal, which leaves 30 on either side of it within an item 200 wide.
 */
const ITEM_HEIGHT = 140;
const BESIDE = { scale: 0.7, opacity: 0.7 };
/**
 * The index keeps keys apart when two levels have the same icon: 'a.png 0' and 'a.png 1'.
 */
const levelKey = ({ IconFileName }: MedalLevel, index: number) => `${IconFileName} ${index}`;

interface Props {
  data: readonly MedalLevel[];
  width: number;
  /** The level that is shown first. */
  index: number;
  onSnapToItem: (index: number) => void;
}

/** The levels of a medal, one at a time. */
export function MedalCarousel({ data, width, index, onSnapToItem }: Props) {
  // Takes the index only at the first render; later the marks follow the carousel, not the prop.
  const [current, setCurrent] = useState(index);
  const change = (next: number) => {
    setCurrent(next);
    onSnapToItem(next);
  };
  return (
    <>
      <Carousel
        data={data}
        keyOf={levelKey}
        width={width}
        height={ITEM_HEIGHT}
        itemWidth={ITEM_WIDTH}
        beside={BESIDE}
        first={index}
        onChange={change}
        renderItem={({ IconFileName, LastReceivedTime }) => (
          <Medal fileName={IconFileName} disable={!LastReceivedTime} style={styles.medal} />
        )}
      />
      {data.length > 1 && (
        <PageMarks
          count={data.length}
          current={current}
          style={styles.marks}
          markStyle={styles.mark}
          currentStyle={styles.currentMark}
        />
      )}
    </>
  );
}

const styles = createStyles({
  medal: { alignSelf: 'center', width: ITEM_HEIGHT, height: ITEM_HEIGHT },
  marks: { marginTop: 24 },
  mark: { width: 14, height: 3, marginHorizontal: 3, borderRadius: 2, backgroundColor: '$fontColor4' },
  currentMark: { backgroundColor: '$themeColor' },
});
