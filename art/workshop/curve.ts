/** Outlines from a few points. Every function returns SVG path data. */

/** x, y; 'c' marks a corner. */
export type Point = readonly [x: number, y: number, corner?: 'c'];
/** x, y and the width of the stroke there */
export type Touch = readonly [x: number, y: number, width: number];
type Spot = readonly [x: number, y: number];
/**
 * One cubic Bézier curve: its two ends with the two control points between them.
 */
type Segment = readonly [start: Spot, leaving: Spot, arriving: Spot, end: Spot];

export const rounded = (value: number) => Math.round(value * 100) / 100;
const text = ([x, y]: Spot) => `${rounded(x)} ${rounded(y)}`;
const degree = Math.PI / 180;

/** Gaussian elimination; changes its arguments. */
function solve(rows: number[][], right: number[]) {
  const size = right.length;
  for (let i = 0; i < size; i++) {
    let pivot = i;
    // The row with the largest entry moves up, so that the division below does not meet a zero or
    // tiny pivot while a better one is left.
    for (let j = i + 1; j < size; j++) if (Math.abs(rows[j][i]) > Math.abs(rows[pivot][i])) pivot = j;
    [rows[i], rows[pivot]] = [rows[pivot], rows[i]];
    [right[i], right[pivot]] = [right[pivot], right[i]];
    for (let j = i + 1; j < size; j++) {
      const factor = rows[j][i] / rows[i][i];
      if (!factor) continue;
      for (let k = i; k < size; k++) rows[j][k] -= factor * rows[i][k];
      right[j] -= factor * right[i];
    }
  }
  const result = new Array<number>(size).fill(0);
  // Back from the last row, whose equation has one unknown left; each row above uses the results
  // already found.
  for (let i = size - 1; i >= 0; i--) {
    let rest = right[i];
    for (let k = i + 1; k < size; k++) rest -= rows[i][k] * result[k];
    result[i] = rest / rows[i][i];
  }
  return result;
}

/** How far a control point lies from its end, for the angles at which the curve leaves and arrives. */
function reach(leaving: number, arriving: number) {
  const [sinL, sinA, cosL, cosA] = [Math.sin(leaving), Math.sin(arriving), Math.cos(leaving), Math.cos(arriving)];
  const bend = Math.SQRT2 * (sinL - sinA / 16) * (sinA - sinL / 16) * (cosL - cosA);
  // On a straight run both angles are 0: bend is 0 and the divisor 1 + 0.618 + 0.382 = 2, so the
  // result is 2 / 2 / 3, a third of the length.
  return (2 + bend) / (1 + 0.5 * (Math.sqrt(5) - 1) * cosL + 0.5 * (3 - Math.sqrt(5)) * cosA) / 3;
}

/** Hobby's spline: the smoothest curve through the points, without corners. */
function spline(points: readonly Spot[], closed: boolean): Segment[] {
  const count = points.length;
  // Two points give a straight line with its control points at the thirds. The equations below
  // would have two equal rows here and no single solution.
  if (count === 2 && !closed) {
    const [[x, y], [u, v]] = points;
    return [[points[0], [x + (u - x) / 3, y + (v - y) / 3], [u - (u - x) / 3, v - (v - y) / 3], points[1]]];
  }
  const segments = closed ? count : count - 1;
  const steps = Array.from({ length: segments }, (_, k) => [0, 1].map(axis => points[(k + 1) % count][axis] - points[k][axis]));
  // Two equal neighbours would give length 0 and an endless weight in the equations; a tiny length
  // keeps the numbers finite.
  const lengths = steps.map(([x, y]) => Math.hypot(x, y) || 1e-6);
  const headings = steps.map(([x, y]) => Math.atan2(y, x));
  // How far the path turns at each point, from the segment that arrives to the one that leaves.
  // The ends of an open line do not turn.
  const turns = points.map((_, k) => {
    if (!closed && (k === 0 || k === count - 1)) return 0;
    const turn = headings[k % segments] - headings[(k - 1 + segments) % segments];
    // Takes off whole turns, so the result is the short way round: from a heading of 170 to -170
    // degrees the difference is -340, which becomes 20.
    return turn - 2 * Math.PI * Math.round(turn / (2 * Math.PI));
  });

  // One equation for each point. The unknown is the angle by which the curve, as it leaves the
  // point, departs from the straight way to the next.
  const rows = points.map(() => new Array<number>(count).fill(0));
  const right = new Array<number>(count).fill(0);
  for (let k = 0; k < count; k++) {
    const [before, after] = [(k - 1 + count) % count, (k + 1) % count];
    if (!closed && k === 0) {
      // Makes the first segment arrive at the same angle as it leaves, which bends it evenly like
      // an arc; the last row does the same for the last segment.
      rows[0][0] = rows[0][1] = 1;
      right[0] = -turns[1];
    } else if (!closed && k === count - 1) {
      rows[k][before] = rows[k][k] = 1;
    } else {
      // The weights are one over the length, so the shorter neighbour has more say in the
      // direction at the point.
      const [arriving, leaving] = [1 / lengths[(k - 1 + segments) % segments], 1 / lengths[k % segments]];
      // Added, not set: in a closed shape of two points, before and after are the same column and
      // the second term would wipe out the first.
      rows[k][before] += arriving;
      rows[k][k] += 2 * arriving + 2 * leaving;
      rows[k][after] += leaving;
      right[k] = -2 * arriving * turns[k] - leaving * turns[after];
    }
  }
  const leaving = solve(rows, right);
  return steps.map((_, k): Segment => {
    const next = (k + 1) % count;
    const [start, end, heading] = [points[k], points[next], headings[k]];
    // The arriving angle follows from the leaving angle at the next point and the turn there. Both
    // segments thus share one direction at the point, and the join has no kink.
    const [out, into] = [leaving[k], -turns[next] - leaving[next]];
    // reach takes the angle at its own end first, so the arguments swap for the far control point.
    const [near, far] = [lengths[k] * reach(out, into), lengths[k] * reach(into, out)];
    return [
      start,
      [start[0] + near * Math.cos(heading + out), start[1] + near * Math.sin(heading + out)],
      [end[0] - far * Math.cos(heading - into), end[1] - far * Math.sin(heading - into)],
      end,
    ];
  });
}

/**
 * Cuts the points into runs at the corners and gives each run a spline of its own, so that the
 * direction may jump at a corner and is smooth elsewhere.
 */
function trace(points: readonly Point[], closed: boolean): Segment[] {
  const spots = points.map(([x, y]): Spot => [x, y]);
  const corners = points.flatMap((point, i) => (point[2] === 'c' ? [i] : []));
  if (!closed) {
    // The two ends are stops anyway; a corner marked there is left out, as it would make a run of
    // one point. Five points with a corner at index 2 give stops 0, 2, 4 and the runs 0 to 2 and 2
    // to 4.
    const stops = [0, ...corners.filter(i => i > 0 && i < points.length - 1), points.length - 1];
    return stops.slice(1).flatMap((stop, i) => spline(spots.slice(stops[i], stop + 1), false));
  }
  if (!corners.length) return spline(spots, true);
  // The points stand here twice so that a run can pass the end of the list. With six points and
  // corners at 1 and 4 the runs are 1 to 4 and 4 to 7, where 7 is point 1 again. A single corner
  // gives one run all the way round.
  const around = [...spots, ...spots];
  return corners.flatMap((from, i) => {
    const to = corners[i + 1] ?? corners[0] + points.length;
    return spline(around.slice(from, to + 1), false);
  });
}
/**
 * Each segment starts where the one before ended, so only the very first start is written. There
 * must be at least one segment.
 */
const pathOf = (segments: Segment[]) => `M${text(segments[0][0])}${segments.map(([, a, b, end]) => `C${text(a)} ${text(b)} ${text(end)}`).join('')}`;

/** a closed shape */
export const blob = (...points: readonly Point[]) => `${pathOf(trace(points, true))}Z`;
/** an open line */
export const line = (...points: readonly Point[]) => pathOf(trace(points, false));

/** points on the other side of a vertical axis */
export const mirrored = (points: readonly Point[], axis = 0) => points.map(([x, y, corner]): Point => [2 * axis - x, y, corner]);
/** a closed shape from its one half, which begins and ends on the axis */
export function symmetric(points: readonly Point[], axis = 0) {
  // The way back repeats the ends, which lie on the axis; the filter drops them, since a point
  // that stands twice in a row would spoil the curve.
  const back = mirrored(points, axis).reverse();
  return blob(...points, ...back.filter(([x]) => Math.abs(x - axis) > 0.01));
}

/**
 * turn is in degrees, clockwise as seen, because y grows downwards. Four curves make the oval,
 * with k as the length of their handles on a circle of radius 1.
 */
export function oval(x: number, y: number, radiusX: number, radiusY = radiusX, turn = 0) {
  const [cos, sin, k] = [Math.cos(turn * degree), Math.sin(turn * degree), 0.5523];
  // Scales first and turns afterwards, so the radii belong to the oval's own axes and not to the
  // page.
  const at = (u: number, v: number) => text([x + u * radiusX * cos - v * radiusY * sin, y + u * radiusX * sin + v * radiusY * cos]);
  const quarter = (...spots: [number, number][]) => `C${spots.map(([u, v]) => at(u, v)).join(' ')}`;
  return `M${at(1, 0)}${quarter([1, k], [k, 1], [0, 1])}${quarter([-k, 1], [-1, k], [-1, 0])}${quarter([-1, -k], [-k, -1], [0, -1])}${quarter([k, -1], [1, -k], [1, 0])}Z`;
}

export const box = (x: number, y: number, width: number, height: number) => `M${x} ${y}h${width}v${height}h${-width}Z`;
export const roundedBox = (x: number, y: number, width: number, height: number, radius: number) => {
  // The radius stops at half the shorter side, or the straight edges would run backwards: a box of
  // 10 by 4 with radius 5 gets 2.
  const [right, bottom, r] = [x + width, y + height, Math.min(radius, width / 2, height / 2)];
  return `M${x + r} ${y}H${right - r}Q${right} ${y} ${right} ${y + r}V${bottom - r}Q${right} ${bottom} ${right - r} ${bottom}H${x + r}Q${x} ${bottom} ${x} ${bottom - r}V${y + r}Q${x} ${y} ${x + r} ${y}Z`;
};

/** The points of a ring of round lobes (curls, trees, clouds), for `blob`; from and to, in radians, leave part of the ring out. */
export function cloud(x: number, y: number, radiusX: number, radiusY: number, lobes: number, turn = 0, depth = 0.13, from = 0, to = 2 * Math.PI): Point[] {
  const step = (to - from) / lobes;
  const at = (angle: number, far: number): Spot => [x + Math.cos(angle) * radiusX * far, y + Math.sin(angle) * radiusY * far];
  const points = Array.from({ length: lobes }, (_, i): Point[] => {
    // The lobes differ a little in size, by up to 3.5 percent. That comes from the index and not
    // from chance, so the same call gives the same drawing again.
    const [start, far] = [from + turn + i * step, 1 + 0.035 * Math.sin(i * 2.4)];
    // A lobe runs from a sharp notch up over its crest and almost down to the next. With the usual
    // depth the notch lies at 0.87 of the radius and the first crest at 1.05.
    return [[...at(start, 1 - depth), 'c'], at(start + step * 0.12, far * 0.965), at(start + step * 0.5, far * 1.05), at(start + step * 0.88, far * 0.965)];
  }).flat();
  // In a full ring the last lobe ends at the first notch, which blob closes by itself. A part of a
  // ring needs a notch of its own at the end.
  return to - from > 6.28 ? points : [...points, [...at(to + turn, 1 - depth), 'c']];
}

/** point tables that need no further type and stay on their line */
export const points = (...all: Point[]) => all;
export const touches = (...all: Touch[]) => all;

/** A tapered stroke as a shape: as wide at each point as its third number says. */
export function brush(...touches: readonly Touch[]) {
  // The touches carry no corners, so there is one run and segment k goes from touch k to touch k +
  // 1. The radius below relies on that.
  const segments = trace(
    touches.map(([x, y]): Point => [x, y]),
    false,
  );
  const pieces = 12;
  const last = segments.length * pieces;
  const left: string[] = [];
  const right: string[] = [];
  const radii: number[] = [];
  for (let i = 0; i <= last; i++) {
    // The very last step would fall into a segment that does not exist: with two segments, i = 24
    // gives 2. Held at 1, it gets t = 1, the end of the last one.
    const k = Math.min(segments.length - 1, Math.floor(i / pieces));
    const t = i / pieces - k;
    const u = 1 - t;
    const [a, b, c, d] = segments[k];
    const place = (axis: 0 | 1) => u ** 3 * a[axis] + 3 * u * u * t * b[axis] + 3 * u * t * t * c[axis] + t ** 3 * d[axis];
    // The derivative without its factor of 3, since only the direction is used.
    const speed = (axis: 0 | 1) => u * u * (b[axis] - a[axis]) + 2 * u * t * (c[axis] - b[axis]) + t * t * (d[axis] - c[axis]);
    const [x, y, dx, dy] = [place(0), place(1), speed(0), speed(1)];
    const pace = Math.hypot(dx, dy) || 1;
    // Starts and ends flat, so the width changes without a kink at a touch. Between widths 2 and
    // 6, a quarter of the way along, ease is 0.156 and the width 2.625.
    const ease = t * t * (3 - 2 * t);
    const radius = (touches[k][2] * (1 - ease) + touches[k + 1][2] * ease) / 2;
    left.push(text([x - (dy / pace) * radius, y + (dx / pace) * radius]));
    // Put in front, so this side runs from the end back to the start and the two lists join into
    // one outline.
    right.unshift(text([x + (dy / pace) * radius, y - (dx / pace) * radius]));
    radii.push(rounded(radius));
  }
  // A round end, with half the width there as its radius.
  const cap = (radius: number, to: string) => `A${radius} ${radius} 0 0 0 ${to}`;
  return `M${left.join('L')}${cap(radii[last], right[0])}L${right.slice(1).join('L')}${cap(radii[0], left[0])}Z`;
}

/** The box round a path, control points included: left, top, right, bottom. Knows the commands that this file writes. */
export function extent(path: string, margin = 0) {
  const [left, top, right, bottom] = [Infinity, Infinity, -Infinity, -Infinity];
  const edges = [left, top, right, bottom];
  let [x, y] = [0, 0];
  const reached = (u: number, v: number) => {
    edges[0] = Math.min(edges[0], u);
    edges[1] = Math.min(edges[1], v);
    edges[2] = Math.max(edges[2], u);
    edges[3] = Math.max(edges[3], v);
  };
  for (const [, command, rest] of path.matchAll(/([A-Za-z])([^A-Za-z]*)/g)) {
    // A minus sign starts a new number even without a space, so 10-5 is read as 10 and -5.
    const values = (rest.match(/-?(?:\d+\.?\d*|\.\d+)(?:e-?\d+)?/g) ?? []).map(Number);
    const relative = command !== command.toUpperCase();
    const [fromX, fromY] = relative ? [x, y] : [0, 0];
    const kind = command.toUpperCase();
    if (kind === 'H') x = fromX + values[0];
    else if (kind === 'V') y = fromY + values[0];
    else if (kind === 'A') [x, y] = [fromX + values[5], fromY + values[6]];
    else
      for (let i = 0; i + 1 < values.length; i += 2) {
        [x, y] = [fromX + values[i], fromY + values[i + 1]];
        // A curve stays within the hull of its end and control points, so the box may be larger
        // than the curve but not smaller.
        reached(x, y);
      }
    if (kind !== 'Z') reached(x, y);
  }
  // The margin pushes all four edges outwards: less at the left and top, more at the right and
  // bottom.
  return edges.map(edge => rounded(edge)).map((edge, i) => edge + (i < 2 ? -margin : margin));
}
