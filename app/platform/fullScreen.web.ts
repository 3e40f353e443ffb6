import type { View } from 'react-native';

// Some browsers refuse, and the view then fills the application's window only.
const ignore = () => undefined;

export const fullScreen = {
  enter: (view: View | null) => void (view as unknown as HTMLElement | null)?.requestFullscreen?.().catch(ignore),
  leave: () => void (document.fullscreenElement && document.exitFullscreen().catch(ignore)),
  onLeft(listener: () => void) {
    const tell = () => {
      if (!document.fullscreenElement) listener();
    };
    document.addEventListener('fullscreenchange', tell);
    return () => document.removeEventListener('fullscreenchange', tell);
  },
};
