/** A part as whole percent: cut, not rounded. The division alone would make 56 % of 0.57. */
export const wholePercent = (part = 0) => Math.floor(Math.round(part * 1e6) / 1e4);
