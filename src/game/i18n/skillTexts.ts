/** A skill's texts are numbered by the skill: what it does, and what its upgrades add. */
import { marked } from './marked';
import type { Texts, Wordings } from './wording';

interface Upgrade {
  line: Wordings;
  /** What an artifact that holds the skill says of it. */
  byArtifact: Wordings;
}

/** By what the upgrades raise. */
export const UPGRADE = {
  damage: {
    line: { en: 'Skill damage +%{1}%.', zh: '技能伤害+%{1}%。', tw: '技能傷害+%{1}%。', id: 'Damage skill +%{1}%.' },
    byArtifact: {
      en: 'This skill gains 40% of its base damage.',
      zh: '该技能的伤害提高基础值的40%。',
      tw: '該技能的傷害提高基礎值的40%。',
      id: 'Damage skill ini naik 40% dari nilai dasarnya.',
    },
  },
  healing: {
    line: { en: 'Healing +%{1}%.', zh: '治疗量+%{1}%。', tw: '治療量+%{1}%。', id: 'Pemulihan +%{1}%.' },
    byArtifact: {
      en: 'This skill gains 40% of its base healing.',
      zh: '该技能的治疗量提高基础值的40%。',
      tw: '該技能的治療量提高基礎值的40%。',
      id: 'Pemulihan skill ini naik 40% dari nilai dasarnya.',
    },
  },
  shield: {
    line: {
      en: 'Shield +%{1}% of max HP.',
      zh: '护盾+%{1}%最大生命。',
      tw: '護盾+%{1}%最大生命。',
      id: 'Perisai +%{1}% HP maks.',
    },
    byArtifact: {
      en: 'This skill gains 40% of its base shield.',
      zh: '该技能的护盾提高基础值的40%。',
      tw: '該技能的護盾提高基礎值的40%。',
      id: 'Perisai skill ini naik 40% dari nilai dasarnya.',
    },
  },
  seconds: {
    line: { en: 'Lasts %{1} s longer.', zh: '持续时间+%{1}秒。', tw: '持續時間+%{1}秒。', id: 'Durasi +%{1} detik.' },
    byArtifact: {
      en: 'This skill gains 40% of its base duration.',
      zh: '该技能的持续时间提高基础值的40%。',
      tw: '該技能的持續時間提高基礎值的40%。',
      id: 'Durasi skill ini naik 40% dari nilai dasarnya.',
    },
  },
  effect: {
    line: { en: 'Effect +%{1}%.', zh: '效果+%{1}%。', tw: '效果+%{1}%。', id: 'Efek +%{1}%.' },
    byArtifact: {
      en: 'This skill gains 40% of its base effect.',
      zh: '该技能的效果提高基础值的40%。',
      tw: '該技能的效果提高基礎值的40%。',
      id: 'Efek skill ini naik 40% dari nilai dasarnya.',
    },
  },
} satisfies Record<string, Upgrade>;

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
