export function addSampleSurveys() {}
