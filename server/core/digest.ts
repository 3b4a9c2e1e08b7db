/** Names and tokens open accounts, so the server keeps only this of them. */
import { createHash } from 'node:crypto';

export const digest = (text: string) => createHash('sha256').update(text).digest('hex');
