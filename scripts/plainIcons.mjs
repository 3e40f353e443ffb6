// Phones tint only colours that a picture writes out: on Android an icon in "currentColor" would always be black.
import { readdirSync, readFileSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';

const folder = 'node_modules/lucide-static/icons';

for (const name of readdirSync(folder)) {
  const file = join(folder, name);
  const icon = readFileSync(file, 'utf8');
  if (icon.includes('currentColor')) writeFileSync(file, icon.replaceAll('currentColor', '#000'));
}
