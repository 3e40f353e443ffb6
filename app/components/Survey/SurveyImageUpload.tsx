/*
 * Shows the pictures held in AnswerFills as a grid of tiles, and opens the pressed one in a full
 * window. The same filtered list feeds the tiles and PicturesWindow, so a tile's index is also the
 * window's starting index. The only state is which picture is open. onChange isn't taken from the
 * props, so nothing here alters the answer.
 */
import { useState } from 'react';
import { Text, View } from 'react-native';
import { useTheme } from '../../context/ThemeManager';
import { useLanguage } from '../../context/useLanguage';
import { strings } from '../../services/translations';
import { inEitherLanguage } from '../../services/translations/byLanguage';
import { createStyles } from '../../theme/styleSheet';
import { PicturesWindow } from '../ImageViewer/PicturesWindow';
import { Picture } from '../Picture/Picture';
import { PressableOpacity } from '../Pressable/PressableOpacity';
import { pictureAddress } from './pictureAddress';
import type { QuestionProps } from './questionProps';
import { SurveyHeader } from './SurveyHeader';

/** Pictures that the patient has given, to look at. */
export function SurveyImageUpload({ data, ordinal, questionType, isNormal }: QuestionProps) {
  useTheme();
  // Undefined means that the window is closed. Index 0 is the first picture, so visibility must be
  // tested against undefined and not by truthiness.
  const [opened, setOpened] = useState<number>();
  const label = inEitherLanguage(data.QuestionText, useLanguage());
  // Values that are not text, or are empty, are dropped before indexes are given: { a: 'x.jpg', b:
  // '', c: 'y.jpg' } gives two pictures, with 'y.jpg' at index 1.
  const pictures = Object.values(data.AnswerFills ?? {}).flatMap((name) =>
    typeof name === 'string' && name ? [{ url: pictureAddress(name) }] : [],
  );
  const close = () => setOpened(undefined);
  // A question without a label gets no header. The pending note stands in for missing pictures,
  // except in a template, where nobody was meant to answer.
  return (
    <>
      {Boolean(label) && (
        <SurveyHeader questionType={questionType} label={label} ordinal={ordinal} required={data.Required} />
      )}
      <View style={styles.tiles}>
        {pictures.map(({ url }, index) => (
          <PressableOpacity
            key={`${index}-${url}`}
            testID={`survey_picture_${index}`}
            accessibilityLabel={`${strings('common.picture')} ${index + 1}`}
            style={styles.tile}
            onPress={() => setOpened(index)}
          >
            <Picture source={url} contentFit="cover" style={styles.picture} />
          </PressableOpacity>
        ))}
        {!pictures.length && !isNormal && <Text style={styles.pending}>{strings('survey.pending')}</Text>}
      </View>
      <PicturesWindow visible={opened !== undefined} imageUrls={pictures} initialIndex={opened} onClose={close} />
    </>
  );
}

/**
 * Three tiles take 96% of the row, and the two gaps between them 8 points, so three fit once the
 * row is at least 200 points wide inside its padding.
 */
const styles = createStyles({
  tiles: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 4, rowGap: 12, padding: 16 },
  tile: { width: '32%', aspectRatio: 1 },
  picture: { flex: 1 },
  pending: { fontSize: 15, lineHeight: 22, color: '$grayDarkFont3' },
});
