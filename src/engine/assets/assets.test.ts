import { afterEach, expect, it, vi } from 'vitest';
import { useHost } from '../core/host';
import { HeadlessHost } from '../headless/HeadlessHost';
import { createStage } from '../headless/stage';
import { assets } from './assets';
import { catalogue } from './catalogue';
import { trackLoad } from './loading';
import { skeletons } from './skeletons';

afterEach(() => {
  createStage();
});

it('skeletons that are loaded ahead wait until nothing else is loading, and come a few at a time', async () => {
  createStage();
  const host = Object.assign(new HeadlessHost(), { draws: true });
  useHost(host);
  const isMissing = (path: string) => !skeletons.peek(path);
  const later = Object.keys(catalogue.skeletons).filter(isMissing).slice(0, 5);
  const missingAtRead: number[] = [];
  vi.spyOn(host, 'readText').mockImplementation((file) => {
    missingAtRead.push(later.filter(isMissing).length);
    return HeadlessHost.prototype.readText.call(host, file);
  });

  let arrive = () => {};
  trackLoad(
    new Promise<void>((resolve) => {
      arrive = resolve;
    }),
  );
  // A portrait from a site that does not answer holds nothing up.
  let giveUp = () => {};
  const noAnswer = new Promise<never>((_, reject) => {
    giveUp = () => reject(new Error('No answer'));
  });
  vi.spyOn(host, 'readImage').mockReturnValueOnce(noAnswer);
  const portrait = assets.loadPicture('https://example.org/slowFace.png');
  for (const path of later) assets.loadSkeletonAhead(path);
  await new Promise((resolve) => setTimeout(resolve, 200));
  expect(missingAtRead).toEqual([]);
  arrive();
  await expect.poll(() => later.filter(isMissing)).toEqual([]);
  expect(missingAtRead).toEqual([...Array(8).fill(5), 1, 1]);
  giveUp();
  await Promise.allSettled([portrait]);
});
