/** The dialog with a choice for each language. */
import { partsOf, prefab, refs } from '#engine';
import { Choice, Dialog, Icon, Page, Row, Tappable, Text } from '#game/common/widgets';
import { LANGUAGE_ROWS, SettingLaguageView } from './SettingLaguageView';

const LINE = { x: 44, y: 74, step: 104 };
const SIZE = { w: 472, h: 92 };

export default prefab(() => {
  const rows = refs(Choice, LANGUAGE_ROWS.length);
  return (
    <Page name="SettingLaguageView">
      <Dialog
        title="SETTING_LANG"
        w={560}
        h={LINE.y + rows.length * LINE.step + 40}
        close={[SettingLaguageView, 'onClickClose']}
      >
        {LANGUAGE_ROWS.map(({ type, text }, index) => {
          const own = partsOf(Choice);
          const words = { text, x: SIZE.w / 2, y: 44, size: 32, anchor: 'middle' } as const;
          return (
            <Tappable
              {...SIZE}
              name={type}
              x={LINE.x}
              y={LINE.y + index * LINE.step}
              click={[SettingLaguageView, 'onClickItem', type]}
            >
              <Row {...SIZE} ref={own.off}>
                <Text {...words} />
              </Row>
              <Row {...SIZE} name="chosen" ref={own.on} paint="#ffd45e">
                <Text {...words} strong />
                <Icon icon="check" x={SIZE.w - 46} y={42} size={50} />
              </Row>
              <Choice ref={rows[index]} parts={own} />
            </Tappable>
          );
        })}
      </Dialog>
      <SettingLaguageView rows={rows} />
    </Page>
  );
});
