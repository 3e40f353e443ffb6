import { useDispatch, useSelector } from 'react-redux';
import { SubScribeButton } from '../../components/Subscribe/SubScribeButton';
import { useLanguage } from '../../context/useLanguage';
import { authDecorator } from '../../navigations/authDecorator';
import { analytics } from '../../services/analytics';
import type { NameByLanguage } from '../../services/translations/byLanguage';
import type { RootState } from '../../state/rootReducer';
import { subscribe, unSubscribe } from '../../state/subscribe/actions';

interface Props {
  /** The tag under which new content is published. */
  subscriptionId: string;
  /** What is subscribed to. */
  title?: NameByLanguage | string;
  /** Subscribing is offered; who has subscribed can always take it back. */
  enabled?: boolean;
  /** Shown once subscribed, in place of the usual text. */
  subscriptionTipText?: string;
  eventId?: string;
  eventParameterValue?: string;
}

/** Subscribes to new content of a tag, and takes that back. */
export function SubScribeButtonView({ subscriptionId, title, enabled, subscriptionTipText, ...event }: Props) {
  const { eventId = 'tap_academy_subscribe', eventParameterValue } = event;
  const language = useLanguage();
  const dispatch = useDispatch();
  const isSubscribed = useSelector(({ subscribe: { mySubscription } }: RootState) =>
    Boolean(mySubscription[subscriptionId]),
  );
  if (!isSubscribed && !enabled) return null;

  const press = authDecorator(() => {
    if (eventParameterValue) analytics.onWrapperAttrEvent(eventId, eventParameterValue);
    const TagId = subscriptionId;
    if (isSubscribed) dispatch(unSubscribe({ TagId }));
    else dispatch(subscribe({ TagId, ...(title && { ObjectName: title }) }, subscriptionTipText));
  });
  return <SubScribeButton isSubscribed={isSubscribed} language={language} onPress={() => press()} />;
}
