/**
 * Which drawing a file came from: a hash of the drawing's own code and of every declaration it uses,
 * however far away. Changing one prop makes only the pictures out of date that show it; the layout of the
 * code does not count.
 */
import { createHash } from 'node:crypto';
import { existsSync, readFileSync } from 'node:fs';
import { dirname, join } from 'node:path';
import ts from 'typescript';

interface Module {
  /** Top-level declarations by name. */
  own: Map<string, ts.Node>;
  /** Those from other files, also if they are only passed on. */
  imported: Map<string, Origin>;
}

interface Origin {
  file: string;
  name: string;
}

const modules = new Map<string, Module>();

const resolved = (from: string, path: string) =>
  path.startsWith('.')
    ? [`${path}.ts`, `${path}.tsx`, `${path}/index.ts`].map((end) => join(dirname(from), end)).find(existsSync)
    : undefined;

const read = (file: string): Module => {
  const known = modules.get(file);
  if (known) return known;
  const source = ts.createSourceFile(file, readFileSync(file, 'utf8'), ts.ScriptTarget.Latest, true);
  const own: Module['own'] = new Map();
  const imported: Module['imported'] = new Map();
  for (const statement of source.statements) {
    if (ts.isVariableStatement(statement))
      for (const declaration of statement.declarationList.declarations) {
        if (ts.isIdentifier(declaration.name)) own.set(declaration.name.text, declaration);
        else
          for (const element of declaration.name.elements)
            if (ts.isBindingElement(element)) own.set(element.name.getText(), element);
      }
    else if (ts.isFunctionDeclaration(statement) && statement.name) own.set(statement.name.text, statement);
    else if (ts.isImportDeclaration(statement) || ts.isExportDeclaration(statement)) {
      const { moduleSpecifier: from } = statement;
      const target = from && ts.isStringLiteral(from) && resolved(file, from.text);
      const names = ts.isImportDeclaration(statement) ? statement.importClause?.namedBindings : statement.exportClause;
      if (target && names && (ts.isNamedImports(names) || ts.isNamedExports(names)))
        for (const { name, propertyName } of names.elements)
          imported.set(name.text, { file: target, name: (propertyName ?? name).text });
    }
  }
  const module = { own, imported };
  modules.set(file, module);
  return module;
};

interface Code {
  hash: string;
  uses: readonly string[];
}

/** A hash of some code without its layout, and the names that it uses, such as "table.entry". */
const digest = (node: ts.Node): Code => {
  const uses = new Set<string>();
  const visit = (at: ts.Node) => {
    if (ts.isIdentifier(at)) {
      const { parent } = at;
      const access = ts.isPropertyAccessExpression(parent);
      if (access && parent.expression === at) uses.add(`${at.text}.${parent.name.text}`);
      else if (!((access || ts.isPropertyAssignment(parent)) && parent.name === at)) uses.add(at.text);
    }
    ts.forEachChild(at, visit);
  };
  visit(node);
  const text = node
    .getText()
    .replace(/\s+/g, '')
    .replace(/,(?=[)\]}])/g, '');
  return { hash: createHash('sha1').update(text).digest('hex'), uses: [...uses] };
};

const digests = new Map<ts.Node, Code>();

/** For "table.entry" only that entry, so that changes to the rest of the table do not count. */
const narrowed = (declared: ts.Node, entry: string | undefined): ts.Node => {
  const table = ts.isVariableDeclaration(declared) && declared.initializer;
  const found =
    entry && table && ts.isObjectLiteralExpression(table)
      ? table.properties.find(({ name }) => name && !ts.isComputedPropertyName(name) && name.text === entry)
      : undefined;
  return found ?? declared;
};

/** Where something is declared that a file imports, perhaps through others. */
const declaredAt = (from: Origin | undefined): { file: string; node: ts.Node } | undefined => {
  if (!from) return undefined;
  const { own, imported } = read(from.file);
  const node = own.get(from.name);
  return node ? { file: from.file, node } : declaredAt(imported.get(from.name));
};

/** Gathers the hashes of the node and of all that it uses. */
const gather = (file: string, node: ts.Node, seen: Map<ts.Node, string>) => {
  if (seen.has(node)) return;
  const code = digests.get(node) ?? digest(node);
  digests.set(node, code);
  seen.set(node, code.hash);
  // A destructured name depends on the value that it comes from, but not on the other names.
  if (ts.isBindingElement(node) && ts.isVariableDeclaration(node.parent.parent) && node.parent.parent.initializer)
    gather(file, node.parent.parent.initializer, seen);
  const { own, imported } = read(file);
  for (const use of code.uses) {
    const [name, entry] = use.split('.');
    const near = own.get(name);
    const used = near ? { file, node: near } : declaredAt(imported.get(name));
    if (used) gather(used.file, narrowed(used.node, entry), seen);
  }
};

/** The entries of a table of drawings and of tables spread into it. Those without a fixed name are in `open`. */
const entries = (file: string, table: string) => {
  const named = new Map<string, ts.Node>();
  const open: ts.Node[] = [];
  const add = (node: ts.Node | undefined) => {
    if (!node) return;
    if (ts.isIdentifier(node)) {
      const target = read(file).own.get(node.text);
      if (target && ts.isVariableDeclaration(target)) add(target.initializer);
    } else if (ts.isObjectLiteralExpression(node))
      for (const entry of node.properties) {
        if (ts.isSpreadAssignment(entry)) add(entry.expression);
        else if (entry.name && !ts.isComputedPropertyName(entry.name)) named.set(entry.name.text, entry);
        else open.push(entry);
      }
    else open.push(node);
  };
  const declared = read(file).own.get(table);
  if (declared && ts.isVariableDeclaration(declared)) add(declared.initializer);
  return { named, open };
};

const tables = new Map<string, ReturnType<typeof entries>>();

export const fingerprint = (file: string, name: string, rest: string) => {
  const table = tables.get(file) ?? entries(file, 'pictures');
  tables.set(file, table);
  const seen = new Map<ts.Node, string>();
  const entry = table.named.get(name);
  for (const node of entry ? [entry] : table.open) gather(file, node, seen);
  return createHash('sha1')
    .update([rest, ...[...seen.values()].sort()].join())
    .digest('hex')
    .slice(0, 12);
};
