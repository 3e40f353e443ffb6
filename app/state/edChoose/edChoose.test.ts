import * as choose from './actions';
import { edChoose } from './slice';

test('records and consent do not follow to another patient', () => {
  const files = [{ FileName: 'a', OriginalName: 'ECG.pdf' }];
  const booked = [
    choose.updatePatient('wang'),
    choose.updateSpecialists(['gu', 'shen']),
    choose.updateFiles(files),
    choose.updateAgree(true),
  ].reduce<ReturnType<typeof edChoose> | undefined>(edChoose, undefined);
  expect(edChoose(booked, choose.updatePatient('wang'))).toMatchObject({ Files: files, agree: true });
  expect(edChoose(booked, choose.updatePatient('li'))).toMatchObject({
    PatientId: 'li',
    Specialists: ['gu', 'shen'],
    Files: [],
    agree: false,
  });
});
