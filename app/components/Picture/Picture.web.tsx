import { Asset } from 'expo-asset';
import type { ImageLoadEventData } from 'expo-image';
import { type CSSProperties, type SyntheticEvent, useState } from 'react';
import { View } from 'react-native';
import { createStyles } from '../../theme/styleSheet';
import { useReconnected } from '../../utils/useReconnected';
import type { PictureProps } from './Picture';
import { withTint } from './tint';

/** The application's own pictures are numbers. All others are addresses, either plain or in an object. */
function addressOf(file: unknown): string | undefined {
  if (typeof file === 'number') return Asset.fromModule(file).uri;
  if (typeof file === 'string') return file || undefined;
  return (file as { uri?: string } | null | undefined)?.uri;
}

const SIZES: Record<string, string> = { fill: '100% 100%', none: 'auto', 'scale-down': 'contain' };
const ground = (address: string, fit: string) => `url("${address}") center / ${SIZES[fit] ?? fit} no-repeat`;

const filling: CSSProperties = { position: 'absolute', top: 0, left: 0, width: '100%', height: '100%' };

const loaded = ({ currentSrc: url, naturalWidth: width, naturalHeight: height }: HTMLImageElement) =>
  ({ source: { url, width, height, mediaType: null }, cacheType: 'none' }) satisfies ImageLoadEventData;

function Missing({ placeholder, onRetry }: { placeholder?: string; onRetry: () => void }) {
  useReconnected(onRetry);
  return placeholder ? <div style={{ ...filling, background: placeholder }} /> : null;
}

/**
 * The browser's own image element, with the placeholder as its background. The phones' picture view would build four to
 * eight elements here, and colour icons with a filter. That is much of what a list row costs.
 */
export function Picture({
  source,
  tintColor,
  contentFit = 'contain',
  contentPosition,
  placeholder,
  placeholderContentFit = 'scale-down',
  blurRadius,
  accessibilityLabel,
  alt = accessibilityLabel,
  priority,
  onLoad,
  onLoadEnd,
  onError,
  style,
  ...view
}: PictureProps) {
  const [failed, setFailed] = useState<string>();
  const { file, tint } = withTint(source);
  const address = addressOf(file);
  const colour = tintColor ?? tint;
  if (address && colour) {
    const shape = { mask: ground(address, contentFit), backgroundColor: colour } as object;
    return <View {...view} role={alt ? 'img' : undefined} aria-label={alt} style={[styles.box, style, shape]} />;
  }

  const placeholderAddress = addressOf(placeholder);
  const background = placeholderAddress && ground(placeholderAddress, placeholderContentFit);
  const finish = ({ currentTarget }: SyntheticEvent<HTMLImageElement>) => {
    currentTarget.style.background = 'none';
    onLoad?.(loaded(currentTarget));
    onLoadEnd?.();
  };
  const fail = () => {
    setFailed(address);
    onError?.({ error: `Failed to load ${address}` });
    onLoadEnd?.();
  };
  return (
    <View {...view} style={[styles.box, style]}>
      {address && address !== failed ? (
        <img
          src={address}
          alt={alt ?? ''}
          loading="lazy"
          draggable={false}
          fetchPriority={priority === 'normal' || !priority ? 'auto' : priority}
          style={{
            ...filling,
            background,
            objectFit: contentFit,
            objectPosition: contentPosition as string | undefined,
            filter: blurRadius ? `blur(${blurRadius}px)` : undefined,
          }}
          onLoad={finish}
          onError={fail}
        />
      ) : (
        <Missing placeholder={background} onRetry={() => setFailed(undefined)} />
      )}
    </View>
  );
}

const styles = createStyles({ box: { overflow: 'hidden' } });
