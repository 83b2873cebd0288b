import { RATE } from '../../sound/samples.ts';

const SOURCE_RATE = 24000;
/** Half the width of the resampling filter, in samples. */
const REACH = 16;

/** Converts samples at 24,000 Hz, which both synthesizers return, to `RATE`. */
export function resampled(samples: Float32Array): Float32Array {
  const step = SOURCE_RATE / RATE;
  return Float32Array.from({ length: Math.floor(samples.length / step) }, (_, i) => {
    let sum = 0;
    for (let from = Math.ceil((i - REACH) * step); from < (i + REACH) * step; from++) {
      const away = (from / step - i) * Math.PI;
      const wave = away ? Math.sin(away) / away : 1;
      sum += ((samples[from] ?? 0) * wave * Math.cos(away / REACH / 2) ** 2) / step;
    }
    return sum;
  });
}
