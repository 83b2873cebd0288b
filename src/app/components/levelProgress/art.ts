export { levelProgressSounds as default } from './sounds.ts';
