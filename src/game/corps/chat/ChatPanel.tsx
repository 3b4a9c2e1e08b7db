/** What the chat looks like: a window that grows with a tall screen, and the line to type in below it. */
import { Fill, Mask, Node, partsOf, type Ref, ref, ScrollView, Widget } from '#engine';
import type { GoodsTipBox } from '#game/common/cells/GoodsTip';
import {
  AboveHomeBar,
  At,
  BelowNotch,
  Bottom,
  Box,
  CandyButton,
  color,
  Flat,
  mix,
  Separator,
  TextField,
} from '#game/common/widgets';
import { BaseContent } from '#game/module/BaseContent';
import { ExBaseList, VerticalDirection } from '#game/module/ExBaseList';
import { GUILD_LIMITS } from '#game/rules/guild';
import { ChatRow } from './CorpsChatItem';
import { CorpsChatNode, STRIP_MARGINS } from './CorpsChatNode';
import { HelpRow } from './CorpsHelpItem';

const WINDOW = { top: 722, foot: 1106 };

/** `chatNode` goes onto a node above both the panel and the button that asks for help. */
export function ChatPanel(goodsTip: Ref<GoodsTipBox>) {
  const own = partsOf(CorpsChatNode);
  const content = ref(Node);
  const [chatRow, helpRow] = [<ChatRow />, <HelpRow />];
  const h = WINDOW.foot - WINDOW.top;

  const panel = [
    <Box name="chat" y={WINDOW.top} w={750} h={h}>
      <Widget top={WINDOW.top} bottom={1334 - WINDOW.foot} />
      <BelowNotch />
      <AboveHomeBar />
      <At x={375} y={h / 2} width={750} height={h}>
        <Widget all={0} />
        <Mask />
        <node name="messages" ref={content} width={750} anchorY={0} />
        <node name="requests" ref={own.strip} width={726} anchorY={1} active={false}>
          <Fill color={color.paper} />
          <At y={STRIP_MARGINS.top}>
            <BaseContent ref={own.requests} item={helpRow} />
          </At>
          <At>
            <Widget bottom={STRIP_MARGINS.bottom - 6} />
            <Separator x={-351} w={702} />
          </At>
        </node>
      </At>
      <node active={false}>{[chatRow, helpRow]}</node>
      <ScrollView ref={own.scrollView} content={content} />
      <ExBaseList
        ref={own.messages}
        scrollView={own.scrollView}
        content={content}
        item={chatRow}
        bottom={6}
        verticalDirection={VerticalDirection.BOTTOM_TO_TOP}
      />
    </Box>,
    <Bottom>
      <AboveHomeBar />
      <Flat y={WINDOW.foot} w={750} h={300} paint={mix(color.paperDeep, color.paperEdge, 0.3)} radius={0} />
      <Flat y={WINDOW.foot - 2} w={750} h={4} paint={color.paperEdge} radius={0} />
      <TextField
        name="chatBox"
        box={own.editBox}
        x={18}
        y={WINDOW.foot + 8}
        w={540}
        hint="LEGION_14"
        maxLength={GUILD_LIMITS.message}
        ended={[CorpsChatNode, 'onEditEndChatText']}
      />
      <CandyButton
        name="send"
        x={570}
        y={WINDOW.foot + 9}
        size={[162, 72]}
        paint="blue"
        text="LEGION_12"
        click={[CorpsChatNode, 'onClickBtnSend']}
      />
    </Bottom>,
  ];
  return { chatNode: <CorpsChatNode parts={own} goodsTip={goodsTip} />, panel };
}
