import { Platform, type ViewStyle } from 'react-native';
import { IsAndroid } from '../platform/screen';

const NOT_DISPLAYED: ViewStyle = { display: 'none' };
const BESIDE_SCREEN: ViewStyle = { position: 'absolute', left: 10_000, width: '100%', height: '100%' };

/** Keeps its layout, so that it shows again at once. Of what it holds nothing is drawn, touched or reached. */
const UNDRAWN = {
  position: 'absolute',
  width: '100%',
  height: '100%',
  pointerEvents: 'none',
  contentVisibility: 'hidden',
} as ViewStyle;
/** A list has to find out that it is covered (`List/useNearEnd.ts`). */
const canKeepLayout = () => 'checkVisibility' in Element.prototype && CSS.supports('content-visibility', 'hidden');
const inBrowser = () => (canKeepLayout() ? UNDRAWN : NOT_DISPLAYED);

/**
 * For a page that waits behind another one and must be found again as it was. Phones do not measure what is not
 * displayed. A list in there would never learn that new rows have moved its end away, and would load page after page.
 * So the page stands beside the screen, in a view with `aroundCovered`, and is `aria-hidden`.
 */
export const covered = Platform.OS === 'web' ? inBrowser() : BESIDE_SCREEN;

/** Android detaches what stands beside such a view, which keyboards would reach otherwise. */
export const aroundCovered = { removeClippedSubviews: IsAndroid() };

/**
 * The same for a document or a web page, without a list. iPhones build it anew if it was not displayed, Android if it
 * was detached.
 */
export const coveredDocument = Platform.OS === 'ios' ? BESIDE_SCREEN : NOT_DISPLAYED;

/** For content that lies under something else: keys and screen readers pass it by. */
export const unreachable = {
  inert: true,
  accessibilityElementsHidden: true,
  importantForAccessibility: 'no-hide-descendants',
} as const;
