// The game has process-wide state, so the tests within a project run one after another; the projects run in parallel.
[assembly: CollectionBehavior(DisableTestParallelization = true)]
