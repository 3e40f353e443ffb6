export function addSamplePractice() {}
