export function addSampleChat() {}
