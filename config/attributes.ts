/** How attributes are listed and written. */
import {
  ATTRIBUTE_IDS,
  ATTRIBUTE_KEYS,
  AttributeFormat,
  type AttributeKey,
  type AttributeRow,
} from '#game/data/tables';

/** Listed first, and written as whole numbers. All others are percentages, except the attack interval. */
const WHOLE: AttributeKey[] = ['life', 'physicsDamage', 'magicDamage', 'attackRange', 'movingSpeed', 'repel'];
const LISTED = [...new Set<AttributeKey>([...WHOLE, 'attackSpeed', ...ATTRIBUTE_KEYS])];
const WITH_HELP: AttributeKey[] = [
  'attackSpeed',
  'attackRange',
  'repel',
  'repelResist',
  'physicsResist',
  'magicResist',
  'critical',
  'criticalHurt',
  'sucking',
  'rebound',
];

/** The number of an attribute's text is its id plus this. */
const FIRST_TEXT = { name: 100, help: 200 };

/** Bonuses in percent that are no attributes of a hero, with the text keys of their names. */
const BONUSES = { damagePre: 'HERO_XINXI_1', lifeLimit: 'HERO_XINXI_2' };

function formatOf(key: AttributeKey): AttributeFormat {
  if (key === 'attackSpeed') return AttributeFormat.Decimal;
  return WHOLE.includes(key) ? AttributeFormat.Whole : AttributeFormat.Percent;
}

export const attrs: AttributeRow[] = [
  ...Object.entries(BONUSES).map(([addAttributes, describe]) => ({
    addAttributes,
    describe,
    type: AttributeFormat.Percent,
    key: '',
  })),
  ...LISTED.map((key) => ({
    addAttributes: key,
    describe: `HERO_XINXI_${FIRST_TEXT.name + ATTRIBUTE_IDS[key]}`,
    type: formatOf(key),
    key: WITH_HELP.includes(key) ? `HERO_XINXI_${FIRST_TEXT.help + ATTRIBUTE_IDS[key]}` : '',
  })),
].map((row, index) => ({ ...row, order: index + 1 }));
