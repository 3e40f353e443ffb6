export function addSamplePatients() {}
