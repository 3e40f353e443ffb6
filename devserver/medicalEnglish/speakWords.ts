import { execFileSync } from 'node:child_process';
import { mkdirSync, rmSync } from 'node:fs';
import { join } from 'node:path';
import { sampleWords } from './sampleWords';

/**
 * Makes the sounds of the sample words and their examples anew, spoken by the machine. Needs `espeak-ng` and `lame`:
 * npx tsx devserver/medicalEnglish/speakWords.ts
 */
const folder = join(__dirname, '..', 'files', 'words');

function speak(text = '', file = '') {
  const speech = execFileSync('espeak-ng', ['-v', 'en-us', '-s', '140', '--stdout', text]);
  execFileSync('lame', ['--quiet', '-m', 'm', '--resample', '16', '-b', '16', '-', join(folder, file)], {
    input: speech,
  });
}

rmSync(folder, { recursive: true, force: true });
mkdirSync(folder);
for (const { Word, Pronunciation, Examples = [] } of sampleWords()) {
  speak(Word, Pronunciation);
  for (const { English, Audio } of Examples) speak(English, Audio);
}
