// The frame loop and its clock are one per process, so test classes can't run side by side.
[assembly: CollectionBehavior(DisableTestParallelization = true)]
