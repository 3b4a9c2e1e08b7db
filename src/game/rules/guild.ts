/** What client and server agree on about a guild's texts: how long each may be. */

export const GUILD_LIMITS = { name: 16, motto: 200, message: 120, search: 32 };
