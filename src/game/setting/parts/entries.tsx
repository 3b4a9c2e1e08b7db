/** The plates that lead from the settings to further screens. A new screen adds its line to `ENTRIES`. */
import { At, type Click, color, Icon, type Placed, rowPaint, Slab, Tappable, Text } from '#game/common/widgets';
import { platform } from '#game/platform/Platform';
import { SettingView } from '../SettingView';

interface Entry {
  name: string;
  mark: string;
  text: string;
  click: Click;
  /** Which editions have it. */
  isShown(): boolean;
}

const ENTRIES: Entry[] = [
  {
    name: 'btnLanguage',
    mark: 'language',
    text: 'SETTING_LANG',
    click: [SettingView, 'onClickBtnLaguage'],
    isShown: () => platform.deviceLanguage !== undefined,
  },
];

const PLATE = { perRow: 3, h: 128, gap: 11 };

export const shownEntries = () => ENTRIES.filter((entry) => entry.isShown());

export const shelfHeight = (entries: Entry[]) => Math.ceil(entries.length / PLATE.perRow) * (PLATE.h + PLATE.gap);

/** Three plates in a row; fewer than three in all share the whole width. */
export function Shelf({ entries, w, ...at }: Placed & { entries: Entry[]; w: number }) {
  const columns = Math.min(entries.length, PLATE.perRow);
  const step = (w + PLATE.gap) / columns;
  const size = { w: step - PLATE.gap, h: PLATE.h };
  return (
    <At {...at}>
      {entries.map(({ name, mark, text, click }, index) => (
        <Tappable
          {...size}
          name={name}
          click={click}
          x={(index % columns) * step}
          y={Math.floor(index / columns) * (PLATE.h + PLATE.gap)}
        >
          <Slab
            x={2.5}
            y={2.5}
            w={size.w - 5}
            h={size.h - 5}
            radius={30}
            paint={rowPaint.open}
            cutY={8}
            deep="#e2b36c"
            width={4.5}
            ink={color.muted}
          />
          <Icon icon={mark} x={size.w / 2} y={46} size={66} />
          <Text text={text} x={size.w / 2} y={96} size={25} anchor="middle" max={size.w - 16} strong />
        </Tappable>
      ))}
    </At>
  );
}
