/**
 * The object that an app gives the page before its first script. Each call goes to the app's own code by `prompt`, which
 * web views hand to their app and wait for.
 */
const ask = (name, ...values) => JSON.parse(prompt(JSON.stringify([name, ...values])) || 'null') ?? undefined;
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
