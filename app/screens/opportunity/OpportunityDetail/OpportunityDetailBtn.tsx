/*
 * Picks the one main button of an opportunity from the flags in its record, or draws nothing when
 * no action applies.
 */
import type { ComponentProps } from 'react';
import { View } from 'react-native';
import { CommonButton } from '../../../components/button/CommonButton';
import { BUTTON_THEME } from '../../../services/constants/controls';
import { strings } from '../../../services/translations';
import type { OpportunityDetail } from '../../../state/opportunity/opportunitySummary';
import { CONFERENCE } from '../../../state/opportunity/opportunityTypes';
import { createStyles } from '../../../theme/styleSheet';

export interface DetailBtnProps {
  data: OpportunityDetail;
  pressApply: () => void;
  pressRecycle: () => void;
  pressMessage: () => void;
}

/**
 * Returns props and not an element, so the component can leave out the padded area together with
 * the button. The order of the checks matters: a representative never reaches the applying cases,
 * and a member with both IApplied and ICanApply set sees that they applied, not another invitation
 * to apply.
 */
function buttonFor({ data, ...press }: DetailBtnProps): ComponentProps<typeof CommonButton> | undefined {
  const isConference = data.Type?.Name === CONFERENCE;
  if (data.IAmRep) {
    return data.CanRecycle ? { children: strings('control.recycle'), onPress: press.pressRecycle } : undefined;
  }
  // After applying, a conference still offers a message, while other types show a disabled button
  // that only states the fact.
  if (data.IApplied) {
    return isConference
      ? { children: strings('contact.send_msg'), onPress: press.pressMessage }
      : { children: strings('group.applied'), disabled: true };
  }
  if (!data.ICanApply) return undefined;
  return {
    children: isConference ? strings('control.sign_up') : strings('control.apply'),
    onPress: press.pressApply,
  };
}

/** What the member can do with the opportunity itself, if anything. */
export function OpportunityDetailBtn(props: DetailBtnProps) {
  const button = buttonFor(props);
  return (
    button && (
      <View style={styles.area}>
        <CommonButton
          testID="opportunity_action"
          buttonTheme={BUTTON_THEME.theme}
          containerStyle={styles.button}
          {...button}
        />
      </View>
    )
  );
}

const styles = createStyles({
  area: { flex: 1, paddingHorizontal: 16, paddingVertical: 12 },
  button: { height: 40 },
});
