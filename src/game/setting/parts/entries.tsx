/** The plates that lead from the settings to further screens. A new screen adds its line to `ENTRIES`. */
import type { Node, Ref } from '#engine';
import { At, type Click, color, Icon, type Placed, rowPaint, Slab, Tappable, Text } from '#game/common/widgets';
import { sdkChannel } from '#game/data/Const';
import { Global } from '#game/data/Global';
import { isMiniGame, platform } from '#game/platform/Platform';
import { SettingView } from '../SettingView';

interface Entry {
  name: string;
  mark: string;
  text: string;
  click: Click;
  /** Whether the running edition has the entry. */
  isShown(): boolean;
}

const isInIosReview = () => Global.isAudit && platform.os === 'ios';
const isPublisherIos = () => Global.isTTAPP && platform.os === 'ios';

const ENTRIES: Entry[] = [
  {
    name: 'btnServer',
    mark: 'city',
    text: 'HERO_BUFF_139',
    click: [SettingView, 'onClickBtnServer'],
    isShown: () => true,
  },
  {
    name: 'codeBtn',
    mark: 'gift',
    text: 'SETTING_EXCHANGE_CODE',
    click: [SettingView, 'onClickExchangeCode'],
    isShown: () => !(isInIosReview() && (Global.isTTAPP || Global.isTW)),
  },
  {
    name: 'btnMore',
    mark: 'bell',
    text: 'HERO_BUFF_145',
    click: [SettingView, 'onClickBtnMore'],
    isShown: () => Global.isWX || (Global.isTTAPP && !isInIosReview()),
  },
  {
    name: 'btnCustom',
    mark: 'mail',
    text: 'HERO_BUFF_140',
    click: [SettingView, 'onClickBtnCustom'],
    isShown: () => !(Global.isONEAPP && platform.store === sdkChannel.uc),
  },
  {
    name: 'btnQQ',
    mark: 'friends',
    text: 'HERO_BUFF_141',
    click: [SettingView, 'onClickBtnQQ'],
    isShown: () => !Global.isTT && !Global.isONEAPP && !Global.isAudit,
  },
  {
    name: 'updateBtn',
    mark: 'refresh',
    text: 'HERO_BUFF_136',
    click: [SettingView, 'onClickBtnUpdate'],
    isShown: () => isMiniGame(),
  },
  {
    name: 'userInfoBtn',
    mark: 'privacy',
    text: 'USERINFO_ENTRY',
    click: [SettingView, 'onClickUserInfoBtn'],
    isShown: () => Global.isONEAPP,
  },
  {
    name: 'btnLanguage',
    mark: 'language',
    text: 'SETTING_LANG',
    click: [SettingView, 'onClickBtnLaguage'],
    isShown: () => Global.isTW,
  },
  {
    name: 'btnBinding',
    mark: 'lock',
    text: 'SET_LAG_1',
    click: [SettingView, 'onClickBinding'],
    isShown: () => Global.isTW && platform.bindStoreAccount !== undefined,
  },
  {
    name: 'movaroBind',
    mark: 'lock',
    text: 'SETTING_BIND',
    click: [SettingView, 'onClickMovaroBind'],
    isShown: () => isPublisherIos(),
  },
  {
    name: 'movaroChange',
    mark: 'refresh',
    text: 'SETTING_SWITCH',
    click: [SettingView, 'onClickMovaroChange'],
    isShown: () => isPublisherIos(),
  },
];

const PLATE = { perRow: 3, h: 128, gap: 11 };

export const shownEntries = () => ENTRIES.filter((entry) => entry.isShown());

export const shelfHeight = (entries: Entry[]) => Math.ceil(entries.length / PLATE.perRow) * (PLATE.h + PLATE.gap);

interface ShelfProps extends Placed {
  entries: Entry[];
  w: number;
  /** References to the plates that `SettingView` needs, by the entry's name. */
  plates: Record<string, Ref<Node> | undefined>;
}

/** The plates in rows of three. If there are fewer than three, they share the whole width. */
export function Shelf({ entries, w, plates, ...at }: ShelfProps) {
  const columns = Math.min(entries.length, PLATE.perRow);
  const step = (w + PLATE.gap) / columns;
  const size = { w: step - PLATE.gap, h: PLATE.h };
  return (
    <At {...at}>
      {entries.map(({ name, mark, text, click }, index) => (
        <Tappable
          {...size}
          name={name}
          ref={plates[name]}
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
