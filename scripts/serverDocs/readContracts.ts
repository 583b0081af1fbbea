import { globSync } from 'node:fs';
import { type Comment, type Span, type TSPropertySignature, Visitor } from 'oxc-parser';
import { fail } from '../shell';
import { parseFile } from '../source';

export interface ServerFunction {
  path: string;
  name: string;
  /** Whether it changes what other answers tell. */
  isChanging: boolean;
}

/** A field, type or table of codes that is our own choice. */
export interface ProvisionalName {
  path: string;
  name: string;
  note: string;
}

const TAG = '@provisional';
const CHANGING_TAG = '@changing';
const NAME_AT_START = /^\s*(?:export )?(?:async )?(?:(?:const|interface|type|function|readonly) )?'?([\w/]+)/;

const noteOf = (comment: string) =>
  comment
    .slice(comment.indexOf(TAG) + TAG.length)
    .replaceAll(/^\s*\*/gm, '')
    .replaceAll(/\s+/g, ' ')
    .trim();

function readContract(path: string) {
  const { text, program, comments } = parseFile(path);
  const functions: ServerFunction[] = [];
  const owners: (Span & { name: string })[] = [];
  const tags = new Set(comments.filter(({ value }) => value.includes(TAG)));
  const changingTags = new Set(comments.filter(({ value }) => value.includes(CHANGING_TAG)));

  /** Takes the tag that stands right before a function. */
  function takeTag(from: Set<Comment>, { start }: Span): Comment | undefined {
    const tag = [...from].find(({ end }) => end <= start && !text.slice(end, start).trim());
    if (tag) from.delete(tag);
    return tag;
  }

  function addFunction(member: TSPropertySignature): void {
    const name = text.slice(member.key.start, member.key.end).replaceAll("'", '');
    owners.push({ ...member, name });
    // The page shows the function's own tag beside it.
    takeTag(tags, member);
    functions.push({ path, name, isChanging: takeTag(changingTags, member) !== undefined });
  }

  new Visitor({
    TSInterfaceDeclaration({ id, body }) {
      if (id.name !== 'ServerFunctions') owners.push({ ...body, name: id.name });
      else for (const member of body.body) if (member.type === 'TSPropertySignature') addFunction(member);
    },
    TSTypeAliasDeclaration: (alias) => void owners.push({ ...alias, name: alias.id.name }),
  }).visit(program);
  if (changingTags.size > 0) fail(`${path}: ${CHANGING_TAG} stands right before a server function.`);

  const provisionalNames = [...tags].map(({ value, end }): ProvisionalName => {
    const owner = owners.find((span) => span.start < end && end < span.end)?.name;
    const own = NAME_AT_START.exec(text.slice(end))?.[1];
    return { path, name: [owner, own].filter(Boolean).join('.'), note: noteOf(value) };
  });
  return { functions, provisionalNames };
}

/** Every server function that the app declares, and everything else that is tagged as provisional. */
export function readContracts() {
  const files = globSync('src/**/*.{ts,tsx}', { exclude: ['**/*.test.*', 'src/resources/texts/**'] })
    .map((path) => path.replaceAll('\\', '/'))
    .sort()
    .map((path) => readContract(path));
  return {
    functions: files.flatMap(({ functions }) => functions),
    provisionalNames: files.flatMap(({ provisionalNames }) => provisionalNames),
  };
}
