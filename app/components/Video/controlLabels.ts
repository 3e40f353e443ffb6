import { getLanguage } from '../../services/translations';

const labels = {
  en: {
    play: 'Play',
    pause: 'Pause',
    mute: 'Mute',
    unmute: 'Turn the sound on',
    position: 'Position',
    controls: 'Controls',
  },
  zh: { play: '播放', pause: '暂停', mute: '静音', unmute: '打开声音', position: '播放进度', controls: '播放控制' },
};

/** What a screen reader calls the player's buttons, which show pictures only. */
export const controlLabel = (control: keyof typeof labels.en) => labels[getLanguage()][control];
