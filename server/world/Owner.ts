/** The person behind a request: the roles in all zones, and the logins that lead to them. */
import { NEWEST_ZONE } from '#config/accounts';
import { digest } from '../core/digest';
import type { Store } from '../core/Store';
import type { Player } from '../player/Player';
import type { Accounts } from './Accounts';

export class Owner {
  /** Set when the running request has deleted the role, which must then not be saved again. */
  isDeleted = false;

  constructor(
    private readonly store: Store,
    private readonly accounts: Accounts,
    /** The digest of the name under which the first role was made. */
    readonly key: string,
  ) {}

  /** The zone that the next login enters. */
  get zone(): number {
    return this.store.row<{ zone: number }>('SELECT zone FROM chosenZones WHERE owner = ?', this.key)?.zone ?? 1;
  }

  set zone(zone: number) {
    this.store.run('REPLACE INTO chosenZones VALUES (?, ?)', this.key, zone);
  }

  /** Copies, as they were last saved. */
  roles(): Player[] {
    const zones = Array.from({ length: NEWEST_ZONE }, (_, index) => index + 1);
    return zones.flatMap((zone) => this.accounts.seek(this.key, zone).account?.player ?? []);
  }

  /** Whether the person has played in any zone. A role gets its name at its first login. */
  get hasPlayed(): boolean {
    return this.roles().some(({ name }) => name);
  }

  /** Makes another login name lead to these roles. False if it already leads to others, which it would lose. */
  bind(name: string): boolean {
    const other = this.accounts.ownerOf(name);
    if (other.key === this.key) return true;
    if (other.roles().length > 0) return false;
    this.store.run('REPLACE INTO bindings VALUES (?, ?)', digest(name), this.key);
    return true;
  }

  deleteAll() {
    for (const { uid } of this.roles()) this.accounts.erase(uid);
    this.store.run('DELETE FROM bindings WHERE owner = ?', this.key);
    this.store.run('DELETE FROM chosenZones WHERE owner = ?', this.key);
    this.isDeleted = true;
  }
}
