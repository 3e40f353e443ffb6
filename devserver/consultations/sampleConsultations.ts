export function addSampleConsultations() {}
