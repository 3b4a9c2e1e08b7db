import { expect, it, vi } from 'vitest';

const fetchSpares = vi.fn();
vi.doMock('./shipped', () => ({ atStart: { en: { PIC_1: 'Win' } }, onDemand: {}, spareOnDemand: { en: fetchSpares } }));
vi.resetModules();
const { i18n } = await import('./i18n');

it('the spare texts are fetched at the first lookup, and fill the labels when they come', async () => {
  i18n.init('en');
  const warn = vi.spyOn(console, 'warn').mockImplementation(() => {});
  fetchSpares.mockRejectedValueOnce(new Error('a bad line'));
  fetchSpares.mockResolvedValue({ default: { HERO_110: 'Uncle Thump', PIC_1: 'Lose' } });
  const shown: string[] = [];
  const label = { updateLabel: () => shown.push(i18n.t('HERO_110')) };
  i18n.labels.add(label);

  expect([i18n.t('PIC_1'), fetchSpares.mock.calls.length]).toEqual(['Win', 0]);
  expect([i18n.t('HERO_110'), i18n.t('HERO_110')]).toEqual(['', '']);
  await expect.poll(() => warn).toHaveBeenCalledOnce();
  await Promise.resolve();
  label.updateLabel();
  await expect.poll(() => shown).toEqual(['', 'Uncle Thump']);
  expect(fetchSpares).toHaveBeenCalledTimes(2);
  expect([i18n.t('PIC_1'), i18n.t('HERO_999')]).toEqual(['Win', 'en.HERO_999']);
});
