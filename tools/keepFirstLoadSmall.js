// Expo puts whatever two late-loaded pages share into one file that every visitor loads at the start.
// Here the first page brings what it needs of that file, and the file itself comes along with the next page.
const { createHash } = require('node:crypto');

/** So many characters of common code are cheaper to repeat than to fetch with all the rest. */
const LITTLE = 30_000;

/** The first page's share of the common modules: what its entry reaches without a late import. */
const reach = (graph, path, found = new Set()) => {
  if (found.has(path)) return found;
  found.add(path);
  for (const { absolutePath, data } of graph.dependencies.get(path)?.dependencies.values() ?? [])
    if (absolutePath && !data.data.asyncType) reach(graph, absolutePath, found);
  return found;
};

const divideCommonCode = (files, graph, { createModuleId, projectRoot }, firstPages) => {
  const common = files.find(({ filename }) => filename.includes('/__common-'));
  if (!common) return;
  const context = { platform: 'web', environment: 'client' };
  const code = new Map();
  for (const text of common.source.split(/^(?=__d\()/m)) {
    const id = /.*\},(\d+),[[{]/s.exec(text)?.[1];
    if (id) code.set(Number(id), text.replace(/^\/\/# .*$/gm, ''));
  }
  const commonPaths = new Set(common.metadata.modulePaths);
  const late = [];
  for (const file of files) {
    if (!file.metadata.isAsync) continue;
    const shared = [...reach(graph, `${projectRoot}/${file.originFilename}`)].filter((path) =>
      commonPaths.has(path),
    );
    if (!shared.length) continue;
    const share = shared.map((path) => code.get(createModuleId(path, context))).join('');
    if (share.length < LITTLE || firstPages.includes(file.originFilename)) file.source += `\n${share}`;
    else late.push(`/${file.filename}`);
  }
  common.metadata.isAsync = true;
  const start = files.find(({ metadata }) => metadata.requires.includes(common.filename));
  start.metadata.requires = start.metadata.requires.filter((name) => name !== common.filename);
  const names = JSON.stringify([`/${common.filename}`, late]);
  start.source += `\n((name,[common,late])=>{const load=globalThis[name];let shared;globalThis[name]=(path)=>late.includes(path)?Promise.all([load(path),shared??=load(common)]):load(path)})("__loadBundleAsync",${names});`;

  // The names hold hashes of what Expo had put into the files.
  const mark = createHash('sha256').update(common.source).digest('hex').slice(0, 8);
  return (text) => text.replace(/(\/js\/web\/[\w.-]+-[0-9a-f]{32})(?=\.js)/g, `$1${mark}`);
};

exports.keepFirstLoadSmall = (config, firstPages) => {
  const serialize = config.serializer.customSerializer;
  config.serializer.customSerializer = Object.assign(async (entry, preModules, graph, options) => {
    const result = await serialize(entry, preModules, graph, options);
    const files = result.artifacts?.filter(({ type }) => type === 'js') ?? [];
    const rename = divideCommonCode(files, graph, options, firstPages);
    if (rename)
      for (const file of result.artifacts) {
        file.filename = rename(file.filename);
        if (file.type === 'js') file.source = rename(file.source);
        if (file.metadata?.requires) file.metadata.requires = file.metadata.requires.map(rename);
      }
    return result;
  }, serialize);
};
