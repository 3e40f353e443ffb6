export const survey = {
  single: 'Single Choice',
  multiple: 'Multiple Choice',
  text: 'Text Question',
  all: 'Comprehensive',
  optional: 'Optional',
  detail: 'Question Details',
  pending: 'Not filled in',
};
