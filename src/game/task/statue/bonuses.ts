/** The three things that the statue gives every hero. */
export const BONUSES = [
  { mark: 'heart', text: 'HERO_XINXI_2' },
  { mark: 'sword', text: 'STATUE_PROP_AP' },
  { mark: 'staff', text: 'STATUE_PROP_AM' },
];
