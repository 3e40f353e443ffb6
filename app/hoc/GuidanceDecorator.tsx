import type { ComponentType } from 'react';
import { View } from 'react-native';
import { shallowEqual, useDispatch, useSelector } from 'react-redux';
import type { Action } from '../state/requests';
import type { RootState } from '../state/rootReducer';
import { commonStyles } from '../theme/commonStyles';

interface Options {
  /** Names the guide, as the flag does that tells whether it is still to be shown. */
  displayName: string;
  /** Remembers that the guide was seen. */
  enabledGuide: () => Action;
}

const NO_NAME = `Arguments error exception:
the "injectGuidance" function requires a key named "displayName" in second parameter,
you should invoke it in the way such as like "injectGuidance(GuidanceComponent, {displayName})".
`;

/** What decides whether a newcomer is to be guided. */
const newcomerOf = ({ storage, users, auth, notification, events }: RootState) => ({
  storage,
  user: users.userId,
  username: users.username,
  loginLoading: users.loginLoading,
  appCountry: auth.appCountry,
  status: users.status,
  hasEventPop: notification.hasEventPop,
  medicalEventNumber: events.medicalEventNumber,
});

export type GuidanceProps = ReturnType<typeof newcomerOf> & { onDismiss: () => void };

/** Gives a screen all that its first-use guide depends on. The guide itself is not shown yet. */
export function injectGuidance(_Guidance: ComponentType<never>, { displayName, enabledGuide }: Options) {
  return function decorate<Props extends object>(Screen: ComponentType<Props & GuidanceProps>) {
    function BeginnerGuidance(props: Props) {
      if (!displayName) throw new Error(NO_NAME);
      const dispatch = useDispatch();
      const newcomer = useSelector(newcomerOf, shallowEqual);
      return (
        <View style={commonStyles.flex1}>
          <Screen {...props} {...newcomer} onDismiss={() => dispatch(enabledGuide())} />
        </View>
      );
    }
    return Object.assign(BeginnerGuidance, { displayName: `BeginnerGuidanceDecorator_${displayName}` });
  };
}
