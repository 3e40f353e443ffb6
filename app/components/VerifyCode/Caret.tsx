import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { createStyles } from '../../theme/styleSheet';

const BLINK = 500;

export function Caret() {
  const [isShown, setShown] = useState(true);
  useEffect(() => {
    const timer = setInterval(() => setShown((shown) => !shown), BLINK);
    return () => clearInterval(timer);
  }, []);
  return <View style={[styles.caret, !isShown && styles.hidden]} />;
}

const styles = createStyles({
  caret: { width: 1, height: 30, backgroundColor: '#00AED2' },
  hidden: { opacity: 0 },
});
