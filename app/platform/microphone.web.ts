import type { OnSound } from './microphone';

/** The member's answer since the page was loaded. Not every browser remembers it, or tells the page. */
let answer: 'allowed' | 'refused' | undefined;

async function listen() {
  answer = 'refused';
  const sound = await navigator.mediaDevices.getUserMedia({ audio: { channelCount: 1 } });
  answer = 'allowed';
  return sound;
}
const silence = (sound: MediaStream) => sound.getTracks().forEach((track) => track.stop());

export async function isMicrophoneDecided() {
  if (answer) return true;
  const permission = await navigator.permissions
    ?.query({ name: 'microphone' as PermissionName })
    .catch(() => undefined);
  return permission ? permission.state !== 'prompt' : false;
}

export async function askForMicrophone() {
  try {
    if (answer !== 'allowed') silence(await listen());
    return true;
  } catch {
    return false;
  }
}

/** Runs beside the page, and hands over a tenth of a second at a time. */
const COLLECTOR = `
registerProcessor('collector', class extends AudioWorkletProcessor {
  held = new Int16Array(sampleRate / 10);
  count = 0;
  process([[samples]]) {
    for (const sample of samples ?? []) {
      this.held[this.count++] = Math.max(-1, Math.min(1, sample)) * 0x7fff;
      if (this.count < this.held.length) continue;
      this.port.postMessage(this.held.slice());
      this.count = 0;
    }
    return true;
  }
});`;

export async function openMicrophone(onSound: OnSound, rate: number) {
  const sound = await listen();
  const context = new AudioContext({ sampleRate: rate });
  const close = () => {
    silence(sound);
    void context.close();
  };
  const code = URL.createObjectURL(new Blob([COLLECTOR], { type: 'text/javascript' }));
  try {
    await context.audioWorklet.addModule(code);
    const collector = new AudioWorkletNode(context, 'collector', { numberOfOutputs: 0 });
    collector.port.onmessage = ({ data }) => onSound(data, context.sampleRate);
    context.createMediaStreamSource(sound).connect(collector);
  } catch (error) {
    close();
    throw error;
  } finally {
    URL.revokeObjectURL(code);
  }
  return close;
}
