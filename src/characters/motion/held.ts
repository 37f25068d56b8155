/** What a figure carries goes its own way, and the hands that hold it go along. */
import { type Course, type Key, spot } from './act.ts';

/** how it moves from where it rests */
export type Ride = readonly Key<Partial<Course>>[];

/** the way of the thing, which rests here */
export const riding = (ride: Ride, x: number, y: number) =>
  ride.map(([frame, by, hit]): Key<Course> => [frame, { ...by, x: x + (by?.x ?? 0), y: y + (by?.y ?? 0) }, hit]);
/** the way of a hand on it, which rests there */
export const along = (ride: Ride, x: number, y: number) => riding(ride, x, y).map(([frame, by, hit]) => spot(frame, by!.x!, by!.y!, hit));
