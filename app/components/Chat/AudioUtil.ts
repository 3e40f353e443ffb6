import { api } from '../../services/api';
import { config } from '../../services/config';
import { toBase64 } from '../../utils/base64';
import { showError } from '../../utils/rootToast';

let baiduToken = '';

async function getBaiduAITokenData() {
  try {
    baiduToken = (await api.requestBaiduToken()).token ?? '';
  } catch (error) {
    showError(error);
  }
}

/** What was said, the likeliest first. Nothing when nothing was understood. */
async function voiceTransfer(speech: string, len: number): Promise<string[] | undefined> {
  if (!baiduToken) await getBaiduAITokenData();
  const response = await fetch(`${config.speechUrl}/pro_api`, {
    method: 'POST',
    headers: { Accept: 'application/json', 'Content-Type': 'application/json' },
    body: JSON.stringify({
      format: 'wav',
      rate: 16_000,
      dev_pid: 80_001,
      channel: 1,
      token: baiduToken,
      cuid: 'halvora_workshop',
      len,
      speech,
    }),
  });
  return (await response.json()).result;
}

/** Turns voice messages into text. */
export const AudioUtil = {
  /** Returns the text of the recording at an address, or nothing when that fails. */
  async transferNetworkFile2Text(url: string) {
    try {
      const response = await fetch(url);
      if (!response.ok) return undefined;
      const sound = new Uint8Array(await response.arrayBuffer());
      const result = await voiceTransfer(toBase64(sound), sound.length);
      return (Array.isArray(result) && result[0]) || undefined;
    } catch {
      return undefined;
    }
  },
};
