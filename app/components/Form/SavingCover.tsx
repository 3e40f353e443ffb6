import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { commonStyles } from '../../theme/commonStyles';
import { unreachable } from '../../theme/covered';
import { LoadingView } from '../LoadingView';
import { useIsSlow } from '../Modal/useIsSlow';

interface Props {
  isSaving: boolean;
  children: ReactNode;
}

/**
 * The part of a page that nobody can change while it is being sent. The bar above it still leads back.
 * Phones leave out plain views (`collapsable`): the cover would let touches through until it shows something.
 */
export function SavingCover({ isSaving, children }: Props) {
  const isSlow = useIsSlow(isSaving);
  return (
    <View style={commonStyles.flex1}>
      <View collapsable={false} style={commonStyles.flex1} {...(isSaving && unreachable)}>
        {children}
      </View>
      {isSaving && (
        <View collapsable={false} style={StyleSheet.absoluteFill}>
          {isSlow && <LoadingView containerStyle={styles.cover} />}
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({ cover: { backgroundColor: 'rgba(0, 0, 0, 0.1)' } });
