/** Dialogs and the edges of a page. All of them go directly into a `Page`. */
import { BlockInput, Button, type Children, Fill, type Label, type Node, type Ref, Widget } from '#engine';
import { Pulse } from './behaviour/motions';
import { type Click, CloseButton, RoundButton } from './buttons';
import type { RibbonPaint } from './kitSizes';
import { splitWords, Text, Title, type Words } from './lettering';
import { color } from './palette';
import { Plate, Ribbon } from './panels';
import { At, Box, Corner, HStack, type Placed } from './place';
import { Backing } from './shapes';

/** Darkens the whole screen and swallows its touches; with `click`, a tap on it acts. */
export function Veil({ alpha = 0.7, click, ...node }: Placed & { alpha?: number; click?: Click }) {
  return (
    <At name="veil" {...node}>
      <Widget all={0} />
      <Fill color={color.night} alpha={alpha} />
      {click ? <Button click={click} transition="none" /> : <BlockInput />}
    </At>
  );
}

export interface DialogProps {
  w?: number;
  h: number;
  /** The upper edge; left out, the dialog stands in the middle. */
  y?: number;
  /** The key of the ribbon's text, or its label to be filled by code. With neither there is no ribbon. */
  title?: string;
  titleLabel?: Ref<Label>;
  /** See `Words`. */
  art?: string;
  paint?: RibbonPaint;
  /** Left out, there is no close button. */
  close?: Click;
  /** Called at a tap anywhere, unless something on the panel takes the tap. */
  anywhere?: Click;
  /** Somebody who looks over the edge from behind, placed from the panel's corner. */
  peek?: Children;
  /** The panel; code may change its height. */
  ref?: Ref<Node>;
  /** Parts with a `Widget`, which follow the panel when its height changes. */
  stretched?: Children;
  children?: Children;
}

/** The veil, and a sheet of paper that pops in. Children are placed from the sheet's corner. */
export function Dialog({
  w = 620,
  h,
  y = Math.round((1334 - h) / 2),
  title,
  titleLabel,
  art,
  paint,
  ...more
}: DialogProps) {
  const { close, anywhere, peek, ref, stretched, children } = more;
  const ribbon = Math.min(w + 36, 520);
  return (
    <>
      <Veil click={anywhere} />
      <Box name="effectNode" ref={ref} x={(750 - w) / 2} y={y} w={w} h={h}>
        {peek && <Corner>{peek}</Corner>}
        <Backing path="images/kit/paper" />
        {stretched}
        <Corner>
          {(title ?? titleLabel) !== undefined && (
            <Ribbon x={(w - ribbon) / 2} y={-38} w={ribbon} paint={paint} text={title} label={titleLabel} art={art} />
          )}
          {children}
          {close && <CloseButton x={w - 56} y={-26} click={close} />}
        </Corner>
      </Box>
    </>
  );
}

/** Takes a tap anywhere on the screen; what comes after it in the page gets its own taps first. */
export function TapAnywhere({ click, ...node }: Placed & { click: Click }) {
  return (
    <At name="anywhere" {...node}>
      <Widget all={0} />
      <Button click={click} transition="none" />
    </At>
  );
}

/** Tells how to leave a page without a close button; y is its middle. `TapAnywhere` has to take the tap. */
export function TapToClose({ y = 1268, text = 'COMMON_CLICK_CLOSE_1', ...at }: Placed & { text?: string }) {
  return (
    <Plate name="tapToClose" {...at} x={375} y={y} h={48} padding={32} alpha={0.92}>
      <Text text={text} y={-1} size={26} paint="#f4e6ff" anchor="middle" max={620} strong>
        <Pulse fadeTo={170} />
      </Text>
    </Plate>
  );
}

/** Back, the name of the page, and a question mark right behind it. Put it into `Top`. */
export function PageHead(props: Words & { back: Click; help?: Click; room?: number }) {
  const [words, { back, help, room = 600 }] = splitWords(props);
  return (
    <>
      <RoundButton name="back" mark="back" x={20} y={60} size={76} click={back} />
      <HStack x={120} y={96} gap={18} anchor="start">
        <Title {...words} name="title" size={42} max={room} />
        {help && <RoundButton name="help" mark="help" y={-30} size={62} click={help} />}
      </HStack>
    </>
  );
}
