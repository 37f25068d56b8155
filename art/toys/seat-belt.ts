/** A seat belt along a path: over a shoulder, or across a lap. Nobody rides in the family's car without one. */
import { stroke } from '../workshop/paint.ts';

export const seatBelt = (path: string, width = 11) => stroke(path, '#36405C', width + 4) + stroke(path, '#8FA0C2', width);
