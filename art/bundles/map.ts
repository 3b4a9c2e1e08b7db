/** What lies over the campaign map: the markers of its sections, and the clouds between two chapters. */
import type { Bundle } from '../pack/bundle';
import { chapterClouds } from '../scenery/clouds';
import { put } from '../scenery/draw';
import { markerSize, markers } from '../scenery/markers';

export default {
  pictures: Object.fromEntries(
    Object.entries(markers).map(([name, draw]) => [
      `images/map/${name}`,
      { ...markerSize, draw: () => put(markerSize.width / 2, markerSize.height / 2, draw()) },
    ]),
  ),
  skeletons: { 'spine/ui/next_map': chapterClouds },
} satisfies Bundle;
