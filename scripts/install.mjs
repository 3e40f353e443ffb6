import { install } from './preparation.mjs';

install();
