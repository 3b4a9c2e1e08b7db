/** The hub's pages, in the order of their tabs. */
import type { PracticeRecord } from '#game/data/records';

export enum NationalPageType {
  Lottery,
  Task,
  Sign,
  Gift,
}

interface PageLook {
  id: NationalPageType;
  text: string;
  mark: string;
  dots: (keyof PracticeRecord)[];
}

export const PAGES: PageLook[] = [
  { id: NationalPageType.Lottery, text: 'activity_national13', mark: 'map', dots: ['scoreDot'] },
  { id: NationalPageType.Task, text: 'activity_national14', mark: 'tasks', dots: ['taskDot'] },
  { id: NationalPageType.Sign, text: 'activity_national15', mark: 'umbrella', dots: ['costDot', 'timeDot'] },
  { id: NationalPageType.Gift, text: 'activity_national16', mark: 'present', dots: ['packageDot'] },
];
