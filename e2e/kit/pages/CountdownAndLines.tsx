import { CountDown } from '../../../app/components/Countdown';
import { AntiFixedWidthLine } from '../../../app/components/Line/AntiFixedWidthLine';
import { DashSecondLine } from '../../../app/components/Line/DashSecondLine';
import { checkIsDark, useTheme } from '../../../app/context/ThemeManager';
import { useLanguage } from '../../../app/context/useLanguage';
import { ThemeColors } from '../../../app/theme/palette';
import { Shown } from '../Shown';

export default function CountdownAndLines() {
  const isDark = checkIsDark(useTheme());
  const language = useLanguage();
  const colour = isDark ? { color: ThemeColors.white } : undefined;
  return (
    <>
      <Shown as="with separators, in the language">
        <CountDown until={93784} showSeparator language={language} separatorStyle={colour} />
      </Shown>
      <Shown as="small, with labels">
        <CountDown until={4000} size={10} showLabel timeToShow={['H', 'M', 'S']} timeLabelStyle={colour} />
      </Shown>
      <Shown as="lines">
        <DashSecondLine len={40} backgroundColor={ThemeColors.theme} itemStyle={{ height: 1 }} />
        <AntiFixedWidthLine isDark={isDark} lightcolor={ThemeColors.c2Weak} style={{ height: 20, marginTop: 20 }} />
        <AntiFixedWidthLine
          vertical
          isDark={isDark}
          lightcolor={ThemeColors.c2Weak}
          style={{ height: 80, width: 10 }}
        />
      </Shown>
    </>
  );
}
