/** What all drawings share: filling an outline, drawing a line along it, clipping to it, and repeating a drawing. */

/** Plain flat shape without a line. */
export const flat = (d: string, fill: string, more = '') => `<path d="${d}" fill="${fill}" ${more}/>`;

/** A line with round ends and corners. */
export const traced = (d: string, paint: string, width: number, more = '') =>
  `<path d="${d}" fill="none" stroke="${paint}" stroke-width="${width}" stroke-linecap="round" stroke-linejoin="round" ${more}/>`;

export const times = (count: number, draw: (index: number) => string) =>
  Array.from({ length: count }, (_, i) => draw(i)).join('');

/** A name made from the outline itself, so that equal clips share one name and pictures stay repeatable. */
function clipName(d: string) {
  let hash = 2166136261;
  for (let i = 0; i < d.length; i++) hash = Math.imul(hash ^ d.charCodeAt(i), 16777619);
  return `s${(hash >>> 0).toString(36)}${d.length.toString(36)}`;
}

/** Draws content only inside an outline. */
export function clip(d: string, content: string) {
  const id = clipName(d);
  return `<clipPath id="${id}"><path d="${d}"/></clipPath><g clip-path="url(#${id})">${content}</g>`;
}
