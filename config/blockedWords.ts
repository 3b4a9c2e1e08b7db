/** What players may not write for others to read. A sample: an operator brings the list that its market demands. */

/** Words in lower case that are also found inside other words, and across spaces and marks. */
export const BLOCKED_ANYWHERE = [
  ...['fuck', 'bitch', 'asshole', 'faggot', 'bangsat', 'bajingan', 'ngentot'],
  ...['傻逼', '操你', '草泥马', '草泥馬', '他妈的', '他媽的', '幹你娘', '贱人', '賤人', '客服', '管理员', '管理員'],
];

/** Words that are only found as whole words, since harmless words contain them. */
export const BLOCKED_ALONE = ['shit', 'cunt', 'whore', 'nazi', 'kontol', 'admin', 'gm'];
