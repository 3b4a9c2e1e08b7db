/** The season's state, and the plate that counts its time down. */
import type { Label, Ref } from '#engine';
import { At, color, HStack, Icon, Plate, Text } from '#game/common/widgets';
import { Data } from '#game/data/Data';
import { i18n } from '#game/i18n/i18n';
import { formatTimeUnit } from '#game/i18n/timeFormat';

export const isSeasonRunning = () => Data.ArenaData.type === 1;

export const timeText = (seconds: number) => formatTimeUnit(seconds * 1000, true);

export const highlightedTime = (seconds: number) => `<color=#ffd75e>${timeText(seconds)}</color>`;

export function seasonLine() {
  const { seasonGrade, countdown } = Data.ArenaData;
  return i18n.t(isSeasonRunning() ? 'HERO_BUFF_263' : 'HERO_BUFF_309', {
    1: seasonGrade,
    2: highlightedTime(countdown),
  });
}

/** The plate with the season's time, around x, y. */
export const SeasonClock = ({ label, x, y }: { label: Ref<Label>; x: number; y: number }) => (
  <Plate x={x} y={y} h={46} padding={6}>
    <HStack gap={6}>
      <Icon icon="clock" size={40} />
      <Text name="time" label={label} size={25} paint={color.paper} max={560} rich strong />
      <At width={10} />
    </HStack>
  </Plate>
);
