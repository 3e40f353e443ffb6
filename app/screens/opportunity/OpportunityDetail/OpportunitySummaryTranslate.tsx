import { memo } from 'react';
import { TranslateView } from '../../../components/Translate/TranslateView';
import { useTranslating } from '../../../components/Translate/useTranslating';
import type { Language } from '../../../services/constants/locale';
import { Lang } from '../../../state/feeds/feedEnums';
import { createStyles } from '../../../theme/styleSheet';

export interface SummaryTranslateProps {
  /** The language in which the text was written. */
  contentLang?: string;
  language: Language;
  /** What is translated, and what asks for it. */
  translateId: string;
  translateAction: (translateId: string, language: Language) => void;
  /** By language, once it is there. */
  translationObj?: Partial<Record<string, string>>;
}

interface Props extends SummaryTranslateProps {
  /** The translation is shown. */
  viewOriginal: boolean;
  /** Called with whether the translation is to be shown, which may still be on its way. */
  pressCallback: (isWanted: boolean) => void;
}

/** Switches between a text and its translation, which it asks for first. */
export const OpportunitySummaryTranslate = memo(function OpportunitySummaryTranslate(props: Props) {
  const { contentLang, language, translateId, viewOriginal } = props;
  const isThere = Boolean(props.translationObj?.[language]);
  const [translating, setAsked] = useTranslating(translateId, isThere);
  if (contentLang === language || contentLang === Lang.und) return null;

  const press = () => {
    props.pressCallback(!viewOriginal);
    if (isThere) return;
    setAsked();
    props.translateAction(translateId, language);
  };
  return (
    <TranslateView
      translating={translating}
      viewOriginal={viewOriginal}
      translateTextStyle={styles.text}
      customStyles={{ translateContainer: styles.area }}
      pressTranslate={press}
    />
  );
});

const styles = createStyles({
  area: { alignSelf: 'center', paddingTop: 0, paddingRight: 0 },
  text: { fontSize: 14, lineHeight: 20 },
});
