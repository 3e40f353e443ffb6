export function addSampleLearning() {}
