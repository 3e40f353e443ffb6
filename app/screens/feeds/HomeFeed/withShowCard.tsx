import { type ComponentType, memo } from 'react';
import { type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native';
import { createStyles } from '../../../theme/styleSheet';
import { CustomModuleHeader } from '../../../components/ModuleHeader/CustomModuleHeader';

/** So many entries a module shows by itself. */
const SHOWN_AT_MOST = 4;

interface CardProps {
  data?: readonly unknown[] | null;
  title?: string;
  /** Opens all entries; offered when there are more than the module shows. */
  seeMore?: () => void;
  style?: StyleProp<ViewStyle>;
  cardStyle?: StyleProp<ViewStyle>;
  cardTitleContainer?: StyleProp<ViewStyle>;
  cardTitleStyle?: StyleProp<TextStyle>;
  moreTextStyle?: StyleProp<TextStyle>;
}

/** Puts a module of the home feed under its title. Without entries there is neither. */
export function withShowCard<Props extends object>(Module: ComponentType<Props>) {
  return memo(function ShowCard(props: Props & CardProps) {
    const { data, title, seeMore } = props;
    if (!data?.length) return null;
    return (
      <View style={[styles.card, props.cardStyle]}>
        <CustomModuleHeader
          title={title}
          containerStyle={[styles.title, props.cardTitleContainer]}
          titleStyle={props.cardTitleStyle}
          rightTextStyle={props.moreTextStyle}
          onPressMore={data.length > SHOWN_AT_MOST ? seeMore : undefined}
        />
        <Module {...props} />
      </View>
    );
  });
}

const styles = createStyles({
  card: { paddingTop: 20 },
  title: { marginBottom: 12, paddingHorizontal: 16 },
});
