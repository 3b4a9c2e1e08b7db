/** The times of day at which a land can be seen, besides the bright morning in which it is drawn. */
export const LIGHTS = {
  afternoon: { tint: '#fff1d2', sky: '#ffe9a0', wash: 0.62 },
  sunset: { tint: '#ffd0c0', sky: '#ff9f80', wash: 0.8 },
  dusk: { tint: '#c6b6f4', sky: '#5b4a9e', wash: 0.78 },
};

export type LightName = keyof typeof LIGHTS;
/** `tint` colours everything; `sky` lies over the farthest layer, with the opacity `wash`. */
export type Light = (typeof LIGHTS)[LightName];

export const LIGHT_NAMES = Object.keys(LIGHTS) as LightName[];

/** The light of a place that names one, such as "meadow@dusk". */
export function lightOf(place: string): Light | undefined {
  const name = LIGHT_NAMES.find((one) => place.endsWith(`@${one}`));
  return name && LIGHTS[name];
}
