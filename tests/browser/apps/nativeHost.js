/**
 * The object that an app gives the page before its first script. Here each call is a request to the page's own address,
 * which `Phone.ts` answers while the page waits. A web view may have other ways, such as Android's
 * `addJavascriptInterface`. `prompt` is none: Chromium cuts its text after 10,240 characters, and a manifest is longer.
 */
function ask(...call) {
  const request = new XMLHttpRequest();
  request.open('GET', `/ask-app?${encodeURIComponent(JSON.stringify(call))}`, false);
  request.send();
  return JSON.parse(request.responseText || 'null') ?? undefined;
}
const asking = (...names) => Object.fromEntries(names.map((name) => [name, (...values) => ask(name, ...values)]));

globalThis.NativeHost = {
  os: ask('os'),
  ...asking('call', 'openUrl', 'restart', 'exit'),
  secrets: { get: (key) => ask('readSecret', key), set: (key, value) => ask('keepSecret', key, value) },
  downloader: { start: (...task) => ask('download', ...task) },
  files: {
    writableFolder: ask('writableFolder'),
    get searchPaths() {
      return ask('searchPaths');
    },
    set searchPaths(folders) {
      ask('searchIn', folders);
    },
    ...asking('readPackaged', 'read', 'write', 'move', 'remove', 'makeFolder', 'list', 'size', 'md5'),
  },
};
