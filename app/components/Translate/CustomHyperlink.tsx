import { Children, cloneElement, isValidElement, type ReactElement, type ReactNode } from 'react';
import { type StyleProp, Text, type TextStyle, View, type ViewProps } from 'react-native';
import { openWebPage } from '../../platform/openWebPage';
import { BaseColors } from '../../theme/palette';
import { TextLink } from '../Pressable/TextLink';

interface Props extends ViewProps {
  /** The title of the page that a link opens. */
  linkTitle?: string;
  linkStyle?: StyleProp<TextStyle>;
  /** In place of opening the page. */
  onPress?: (url: string) => void;
  /** A text, or `Text` elements that hold it. */
  children?: ReactNode;
}

/** Chinese texts go on right behind an address, and sentences end with marks that are no part of it. */
const WEB_ADDRESS = /(?:https?:\/\/|www\.)[\w\-.~:/?#[\]@!$&'()*+,;=%]*[\w\-~/#=&%+$@]/gi;

const LINK_STYLE = { color: BaseColors.link };

const addressOf = (text: string) => (/^www\./i.test(text) ? `https://${text}` : text);

function markLinks(text: string, drawLink: (text: string, key: number) => ReactElement): ReactNode {
  const parts: ReactNode[] = [];
  let end = 0;
  for (const { 0: link, index } of text.matchAll(WEB_ADDRESS)) {
    parts.push(text.slice(end, index), drawLink(link, index));
    end = index + link.length;
  }
  return end ? [...parts, text.slice(end)] : text;
}

/** Text whose web addresses can be tapped. */
export function CustomHyperlink({ linkTitle = '', linkStyle = LINK_STYLE, onPress, children, ...view }: Props) {
  const open = onPress ?? ((url: string) => openWebPage(url, linkTitle));
  const drawLink = (text: string, key: number) => (
    <TextLink key={key} style={linkStyle} onPress={() => open(addressOf(text))}>
      {text}
    </TextLink>
  );
  const linked = (node: ReactNode): ReactNode =>
    Children.map(node, (child) => {
      if (typeof child === 'string') return markLinks(child, drawLink);
      if (!isValidElement<{ children?: ReactNode }>(child) || !child.props.children) return child;
      return cloneElement(child, undefined, linked(child.props.children));
    });
  const isText = Children.toArray(children).every((child) => typeof child === 'string');
  return <View {...view}>{isText ? <Text>{linked(children)}</Text> : linked(children)}</View>;
}
