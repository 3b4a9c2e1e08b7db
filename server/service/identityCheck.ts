/** Stands in for the service that confirms identities: a well-formed adult passes. Nothing is logged or kept. */
import { isNameVerified, isNumberVerified, NumberStatus } from '#game/rules/identity';
import { Form } from '../core/Form';

export const IDENTITY_PATH = '/idcard/valid';

export function identityAnswer(body: string, now: number): string {
  const form = new Form(body);
  const isAdult = isNumberVerified(form.optional('idcard') ?? '', now) === NumberStatus.Adult;
  const isConfirmed = isAdult && isNameVerified(form.optional('name') ?? '');
  return JSON.stringify(isConfirmed ? { errcode: 0, errmsg: '' } : { errcode: 1, errmsg: '身份信息核验未通过' });
}
