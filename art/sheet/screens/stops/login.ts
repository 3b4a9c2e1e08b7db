import type { Stops } from '../steps';

export default { 'login/LoadingScene-failed': [] } satisfies Stops;
