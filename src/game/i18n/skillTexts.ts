/** A skill's texts are numbered by the skill: what it does, and what its upgrades add. */
import { marked } from './marked';
import type { Texts, Wordings } from './wording';

export interface Upgrade {
  line: Wordings;
  /** What an artifact that holds the skill says of it. */
  byArtifact: Wordings;
}

const atLevel = (level: number, { en, zh, tw, id }: Wordings): Wordings => ({
  en: `Lv.${level}: ${en}`,
  zh: `${level}级：${zh}`,
  tw: `${level}級：${tw}`,
  id: `Lv.${level}: ${id}`,
});

const numbered = (family: string, lines: Wordings[]): Texts =>
  Object.fromEntries(lines.map((line, index) => [`${family}_${index + 1}`, line]));

/** Two upgrades come with the hero's level, two with gear and two with an artifact. */
export const heroSkill = (skill: number, { line, byArtifact }: Upgrade, description: Wordings): Texts => ({
  [`HERO_ZJN_${skill}`]: marked(description),
  ...numbered(`HERO_ZCZ_${skill}`, [atLevel(2, line), atLevel(3, line), line, line, line, line]),
  [`HERO_FJN_${skill}`]: byArtifact,
});

export const petSkill = (skill: number, { line }: Upgrade, description: Wordings): Texts => ({
  [`CW_JMS_${skill}`]: marked(description),
  ...numbered(`CW_JMS_${skill}`, [atLevel(2, line), atLevel(3, line), atLevel(4, line)]),
});
