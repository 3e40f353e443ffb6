import { useState } from 'react';
import { Text, useWindowDimensions, View } from 'react-native';
import { Carousel, PageMarks } from '../../../app/components/Banner/Carousel';
import { CustomSwipeBanner } from '../../../app/components/Banner/CustomSwipeBanner';
import { useLanguage } from '../../../app/context/useLanguage';
import { createStyles } from '../../../app/theme/styleSheet';
import { Shown } from '../Shown';

const names = ['One', 'Two', 'Three', 'Four'];
const itself = (name: string) => name;

/** Pictures that need no server. */
const drawn = (colour: string) =>
  `data:image/svg+xml,${encodeURIComponent(`<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 69 17"><path fill="${colour}" d="M0 0h69v17H0z"/></svg>`)}`;
const banners = ['#07BFE3', '#FB5441', '#7069E8'].map((colour) => ({
  kqvId: colour,
  BannerFileName: { en: drawn(colour), zh: drawn(colour) },
}));

const Card = ({ name }: { name: string }) => (
  <View style={styles.card}>
    <Text style={styles.text}>{name}</Text>
  </View>
);

function Cards(props: { itemWidth: number; height: number; beside: { scale: number; opacity: number } }) {
  const { width } = useWindowDimensions();
  const [current, setCurrent] = useState(1);
  return (
    <View>
      <Carousel
        {...props}
        width={width - 24}
        data={names}
        first={1}
        keyOf={itself}
        onChange={setCurrent}
        renderItem={(name) => <Card name={name} />}
      />
      <PageMarks
        count={names.length}
        current={current}
        style={styles.marks}
        markStyle={styles.mark}
        currentStyle={styles.currentMark}
      />
    </View>
  );
}

export default function Carousels() {
  const { width } = useWindowDimensions();
  const language = useLanguage();
  return (
    <>
      <Shown as="a ring that turns by itself">
        <Carousel
          isRing
          interval={1000}
          width={width - 24}
          height={80}
          data={names}
          keyOf={itself}
          renderItem={(name) => <Card name={name} />}
        />
      </Shown>
      <Shown as="small neighbours">
        <Cards itemWidth={200} height={140} beside={{ scale: 0.7, opacity: 0.7 }} />
      </Shown>
      <Shown as="near neighbours">
        <Cards itemWidth={300} height={160} beside={{ scale: 0.94, opacity: 0.7 }} />
      </Shown>
      <Shown as="banners">
        <CustomSwipeBanner data={banners} ossPath="" language={language} />
      </Shown>
      <Shown as="one banner, a strip of its own">
        <CustomSwipeBanner
          data={banners.slice(1, 2)}
          ossPath=""
          language={language}
          swiperContainer={styles.strip}
          imageStyle={{ height: 60, borderRadius: 4 }}
        />
      </Shown>
    </>
  );
}

const styles = createStyles({
  card: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 8,
    backgroundColor: '$backgroundThirdColor',
  },
  text: { fontSize: 16, color: '$fontColor' },
  marks: { marginTop: 8 },
  mark: { width: 12, height: 3, marginHorizontal: 2, backgroundColor: '$borderColor2' },
  currentMark: { backgroundColor: '$themeColor' },
  strip: { marginVertical: 8 },
});
