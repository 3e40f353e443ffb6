export function addSamplePoints() {}
