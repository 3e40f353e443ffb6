export function addSampleMedicines() {}
