/** Four switches, and a list of qualities that unfolds from the first. */

import { Mask, Node, partsOf, prefab, refs } from '#engine';
import {
  At,
  BalancedText,
  CandyButton,
  color,
  Dialog,
  Flat,
  Icon,
  Page,
  Row,
  Slab,
  Switch,
  SwitchLook,
  Tappable,
  Title,
} from '#game/common/widgets';
import { BlacksmithAutoView, CHOICES_HEIGHT, QUALITY_CHOICES } from './BlacksmithAutoView';

const TEXTS = ['TJP_132', 'TJP_133', 'TJP_134', 'TJP_135'];
const CHOICE = { x: 237, y: 85, w: 206, h: 56 };

export default prefab(() => {
  const view = partsOf(BlacksmithAutoView);
  const switches = refs(SwitchLook, TEXTS.length);
  const marks = refs(Node, QUALITY_CHOICES.length);
  return (
    <Page name="BlacksmithAutoView">
      <BlacksmithAutoView parts={view} switches={switches} marks={marks} />
      <Dialog h={668} title="TJP_131" close={[BlacksmithAutoView, 'onClickClose']}>
        {TEXTS.map((text, i) => (
          <Row x={25} y={70 + i * 104} w={570} h={92}>
            <BalancedText text={text} x={24} y={43} w={i ? 396 : 180} h={72} size={26} anchor="start" strong />
            <Tappable
              name={`option${i + 1}`}
              x={426}
              w={140}
              h={86}
              click={[BlacksmithAutoView, 'onClickToggle', String(i)]}
            >
              <Switch look={switches[i]} x={68} y={43} />
            </Tappable>
          </Row>
        ))}
        <Tappable name="quality" {...CHOICE} click={[BlacksmithAutoView, 'onClickQuality']}>
          <Slab w={CHOICE.w} h={CHOICE.h} radius={20} paint={color.slate} cutY={5} />
          <Title label={view.qualityLab} x={84} y={26} size={26} edge={0.12} drop={0} max={140} />
          <Icon ref={view.arrow} icon="arrowDown" x={CHOICE.w - 32} y={26} size={36} />
        </Tappable>
        <CandyButton
          name="start"
          text="TJP_136"
          mark="play"
          x={150}
          y={508}
          size={[320, 104]}
          click={[BlacksmithAutoView, 'onClickStart']}
          main
        />
        <At
          x={CHOICE.x - 4}
          y={CHOICE.y + CHOICE.h + 2}
          width={CHOICE.w + 8}
          height={CHOICES_HEIGHT}
          anchorX={0}
          anchorY={1}
        >
          <Mask />
          <At ref={view.choices} active={false}>
            <Slab x={4} y={4} w={CHOICE.w} h={CHOICES_HEIGHT - 8} radius={20} paint={color.slate} cutY={6} />
            {QUALITY_CHOICES.map((choice, i) => (
              <Tappable
                name={`quality${i + 1}`}
                x={12}
                y={12 + i * 58}
                w={CHOICE.w - 16}
                h={56}
                click={[BlacksmithAutoView, 'onClickQualitySel', String(i + 1)]}
              >
                <Flat ref={marks[i]} w={CHOICE.w - 16} h={56} radius={14} paint="#7a5189" />
                <Title {...choice} x={CHOICE.w / 2 - 8} y={28} size={27} edge={0.12} drop={0} max={170} />
              </Tappable>
            ))}
          </At>
        </At>
      </Dialog>
    </Page>
  );
});
