/** Pictures that only the quest book needs. */
import { at, thin } from '../interface/draw';
import { picturesMatching } from '../interface/select';
import type { Bundle } from '../pack/bundle';
import { monument, seal } from '../screens/task/signs';

export default {
  pictures: {
    ...picturesMatching(/^task\/task_box/),
    'images/icon/monument': { width: 100, height: 100, draw: monument },
    'images/task/monument': { width: 320, height: 320, draw: () => thin(at(0, 0, monument(), 3.2), 0.55) },
    'images/task/seal': { width: 100, height: 100, draw: seal },
  },
} satisfies Bundle;
