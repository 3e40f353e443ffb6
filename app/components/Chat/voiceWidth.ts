/** How wide the bubble of a voice message is, by its length in seconds. */
export function voiceWidth(duration: number) {
  if (duration < 3) return 73;
  if (duration === 60) return 227;
  if (duration < 16) return Math.floor(73 + ((duration - 3) * 34) / 12);
  if (duration < 46) return Math.floor(107 + ((duration - 16) * 87) / 29);
  return Math.floor(194 + ((duration - 46) * 33) / 14);
}
