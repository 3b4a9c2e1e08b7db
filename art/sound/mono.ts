/** A sound with its channels mixed into one. */
import type { Sound } from './sound';

export const inMono = ({ make, ...sound }: Sound): Sound => ({
  ...sound,
  make() {
    const channels = make();
    return [channels[0].map((_, at) => channels.reduce((sum, channel) => sum + channel[at], 0) / channels.length)];
  },
});
