// The game keeps process-wide state: tests of one project run one after another, projects side by side.
[assembly: CollectionBehavior(DisableTestParallelization = true)]
