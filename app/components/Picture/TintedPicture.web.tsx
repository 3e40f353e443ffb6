import { Asset } from 'expo-asset';
import type { ComponentProps } from 'react';
import { StyleSheet } from 'react-native';
import { colourOf } from './Picture';
import type { TintedPicture as PhoneTintedPicture } from './TintedPicture';

const masks = new Map<number, string>();

function maskOf(source: number) {
  let mask = masks.get(source);
  if (!mask) masks.set(source, (mask = `url("${Asset.fromModule(source).uri}") center / contain no-repeat`));
  return mask;
}

/** One element that shows its colour through the icon's shape, where the picture view needs eight. */
export function TintedPicture({ source: icon, style }: ComponentProps<typeof PhoneTintedPicture>) {
  const mask = maskOf(icon.source);
  return (
    <span
      aria-hidden
      style={{ ...(StyleSheet.flatten(style) as object), backgroundColor: colourOf(icon), mask, flexShrink: 0 }}
    />
  );
}
