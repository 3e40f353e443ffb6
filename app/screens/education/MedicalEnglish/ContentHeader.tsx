/*
 * Wraps the shared module header with this section's arrow icon and a text size picked by
 * language. The caller's other props are spread last, so a titleStyle passed in replaces the one
 * chosen here, while containerStyle is taken out first and laid over the default margins.
 */
import type { ComponentProps } from 'react';
import { CustomModuleHeader } from '../../../components/ModuleHeader/CustomModuleHeader';
import { Language } from '../../../services/constants/locale';
import { Images } from '../../../theme/images';
import { createStyles } from '../../../theme/styleSheet';

/** The header of a section; English takes more room than Chinese. */
export const ContentHeader = ({
  language,
  containerStyle,
  ...header
}: ComponentProps<typeof CustomModuleHeader> & { language: Language }) => {
  const looks = language === Language.EN ? english : chinese;
  return (
    <CustomModuleHeader
      iconSource={Images.arrow.daily_english}
      titleStyle={looks.title}
      rightTextStyle={looks.more}
      containerStyle={[chinese.header, containerStyle]}
      {...header}
    />
  );
};

/**
 * Its header margins serve both languages, which is why english below has none.
 */
const chinese = createStyles({
  header: { marginTop: 28, marginBottom: 12, marginHorizontal: 16 },
  title: { fontSize: 18, lineHeight: 24 },
  more: { marginRight: 4, fontSize: 14, lineHeight: 20, color: '$commonDarkFont2' },
});
const english = createStyles({
  title: { fontSize: 17, lineHeight: 24 },
  more: { marginRight: 4, fontSize: 13, lineHeight: 20, color: '$commonDarkFont2' },
});
