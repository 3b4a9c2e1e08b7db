import { expect, it } from 'vitest';
import { useLanguage } from '#game/i18n/language';
import { ViewType } from '#game/module/ViewType';
import { ServerMsg } from '#game/network/ServerMsg';
import { isNameVerified, isNumberVerified, NumberStatus } from '#game/rules/identity';
import { logIn } from '#tests/headless/logIn';
import { confirmIdentity } from './account/identityService';
import { VerifiedStatus, VertifyView } from './VertifyView';

/** The example in the official standard for identity numbers. */
const ADULT = '11010519491231002X';
const MINOR = '110105202001010023';
const ADULT_CODE = '73859041';
const PATH = '/idcard/valid';

it.each([
  [ADULT, new Date(1967, 11, 31), NumberStatus.Adult],
  [ADULT, new Date(1967, 11, 30, 23, 59), NumberStatus.Minor],
  [ADULT, new Date(1949, 11, 30), NumberStatus.NotNumber],
  ['11010519491231002x', new Date(2030, 0), NumberStatus.NotNumber],
  ['110105194912310021', new Date(2030, 0), NumberStatus.NotNumber],
  // The check digit is right, but there is no 31 April.
  ['11010519490431002X', new Date(2030, 0), NumberStatus.NotNumber],
  [`${ADULT}0`, new Date(2030, 0), NumberStatus.NotNumber],
])('the identity number %s, checked on %s, gives the status %i', (number, day, status) => {
  expect(isNumberVerified(number, day.getTime())).toBe(status);
});

it('a name is 2 to 25 Chinese characters', () => {
  expect(['王', '王明', '王'.repeat(26), '王·明', '王m'].filter(isNameVerified)).toEqual(['王明']);
});

it('only an adult whom the service confirms gets through, also after a time-out', async () => {
  const { stage, line, serverLog } = await logIn();
  await useLanguage('zh');
  await stage.open(ViewType.VertifyView);
  stage.type('nameBox', '王小明');
  const submit = async (number: string, seconds = 1) => {
    stage.type('codeBox', number);
    stage.tap('submit');
    await stage.play(seconds);
    return [line.count(PATH), VertifyView.getVerifiedStatus(), stage.isOpen(ViewType.VertifyView)];
  };
  line.next(PATH, { refuse: 1 }, 'silence');
  for (const [number, reason] of [
    ['12345678', '请输入正确的身份证号码'],
    [MINOR, '认证未通过，未成年人无法进入游戏'],
  ]) {
    expect(await submit(number)).toEqual([0, VerifiedStatus.NotVerified, true]);
    expect(stage.text('errorTipLab')).toBe(reason);
  }
  expect(await submit(ADULT)).toEqual([1, VerifiedStatus.NotVerified, true]);
  expect(await submit(ADULT, 10.2)).toEqual([2, VerifiedStatus.NotVerified, true]);
  expect(stage.toasts).toEqual(['请求超时']);
  expect(await submit(ADULT_CODE)).toEqual([3, VerifiedStatus.Adult, false]);
  expect(serverLog).toEqual([]);
});

it('identity data does not leave the machine in the clear', async () => {
  const { line } = await logIn();
  const { path } = ServerMsg;
  ServerMsg.path = 'http://localhost.example.com';
  const verdict = confirmIdentity({ idcard: ADULT, name: '王小明' });
  ServerMsg.path = path;
  expect([line.count(PATH), await verdict]).toEqual([0, { kind: 'error' }]);
});
