import { lateFamilies } from '../first-load/plan'

/**
 * Who may know whom: the table of ARCHITECTURE.md, as `npm test` reads it. Places are beginnings of paths; `<feature>`
 * stands for one name, the same throughout a rule. Installed packages are open to all.
 */
export interface Rule {
  readonly files: string
  readonly knows: readonly string[]
  /** Where `import type` may reach besides. */
  readonly typesOf?: readonly string[]
  /** What is told to whoever breaks it. */
  readonly says: string
}

const core = 'scripts/app/core/'
const shared = 'scripts/app/shared/'
const framework = ['scripts/morvane/', 'scripts/container/', 'scripts/ui/', 'scripts/charts/']
const pageParts = ['#page', 'screens/fragments/', 'screens/shared/']
const wings = ['page', 'bank', 'customer', 'session', 'sign-off', 'services']

/** The first rule whose `files` fit a file is that file's. */
export const rules: readonly Rule[] = [
  ...lateFamilies.map((files) => ({
    files,
    knows: ['#morvane', files, 'scripts/ui/later/'],
    typesOf: framework,
    says: 'a family that comes with the rest takes the framework by #morvane: a file that it imported would exist twice',
  })),
  {
    files: 'scripts/container/map/',
    knows: ['scripts/container/map/'],
    typesOf: ['host/contract'],
    says: 'the map is a page of its own, without the framework: it knows the contract of the host alone',
  },
  {
    files: 'scripts/container/',
    knows: [...framework, 'host/contract'],
    says: 'the bridge knows the framework and the contract of the host, nothing of banking',
  },
  ...framework.map((files) => ({ files, knows: framework, says: 'the framework knows nothing of banking' })),
  ...wings.map((wing, at) => ({
    files: `${core}${wing}/`,
    knows: ['#morvane', ...wings.slice(0, at + 1).map((known) => `${core}${known}/`)],
    typesOf: framework,
    says: `a wing of the core knows #morvane and the wings before it (${wings.join(', ')}), no shared code, no feature`,
  })),
  ...['kit.ts', 'UIUX_HalvernConsumerAppCommon.ts'].map((file) => ({
    files: `${core}${file}`,
    knows: ['#morvane', core],
    says: 'the core knows no shared code and no feature',
  })),
  { files: core, knows: [], says: `what belongs to the core stands in one of its wings (${wings.join(', ')})` },
  {
    files: shared,
    knows: ['#morvane', '#core', shared],
    typesOf: [...framework, core, 'screens/shared/'],
    says: 'shared code knows other shared code, the core by #core and the framework by #morvane, never a feature',
  },
  {
    files: 'scripts/app/<feature>/',
    knows: ['#morvane', '#core', shared, 'scripts/app/<feature>/'],
    typesOf: [...framework, core, 'screens/shared/', 'screens/<feature>/'],
    says: 'a feature knows shared code, the core by #core and the framework by #morvane, never another feature',
  },
  {
    files: 'screens/appconfig/<feature>',
    knows: [
      '#page',
      'screens/appconfig/<feature>/',
      'screens/<feature>/',
      'scripts/app/<feature>/',
      'screens/shared/',
      'screens/fragments/words',
    ],
    typesOf: [core, shared],
    says: 'the settings and texts of a feature draw on that feature and on shared page parts, never on another feature',
  },
  {
    files: 'screens/fragments/',
    knows: ['#page', 'screens/fragments/'],
    typesOf: [core],
    says: 'fragments know the page builder and types of the core, no shared part and no feature',
  },
  {
    files: 'screens/shared/',
    knows: [...pageParts, shared],
    typesOf: [core],
    says: 'shared page parts know fragments, shared code and types of the core, never a feature',
  },
  {
    files: 'screens/<feature>/',
    knows: [...pageParts, shared, 'screens/<feature>/', 'scripts/app/<feature>/'],
    typesOf: [core],
    says: 'a page knows fragments, what is shared, its own feature and types of the core, never another feature',
  },
  { files: 'host/', knows: ['host/'], says: 'the host knows the app by host/contract.ts alone' },
  { files: 'bank/', knows: ['bank/'], says: 'the sandbox bank knows the app by bank/wire.ts alone' },
  {
    files: 'build/',
    knows: ['build/', 'bank/keys', 'scripts/morvane/'],
    typesOf: ['bank/server'],
    says: 'the build knows the framework and the keys of the bank; features it gathers, and imports none',
  },
  {
    files: 'tests/',
    knows: ['tests/', 'build/', ...pageParts],
    typesOf: ['scripts/', 'screens/', 'host/', 'bank/'],
    says: 'a journey meets app and bank in the browser: of their code it imports types alone',
  },
]

/** A unit test may also hold its code against the other side: the bank, or what the page builder writes. */
export const unitTestsKnow = ['bank/', 'build/page/']

/** The topics of what is shared may know each other, but not in a circle. */
export const sharedTopic = /^(scripts\/app|screens)\/shared\/[^/]+\//
