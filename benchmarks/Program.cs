using BenchmarkDotNet.Running;
using Benchmarks.Dungeon;

if (args is ["runs", .. var counts])
{
    return ManyRuns.Play(counts is [var count] ? int.Parse(count) : 300);
}

if (args is ["whole", .. var wholeCounts])
{
    return WholeRuns.Play(wholeCounts is [var count] ? int.Parse(count) : 100);
}

BenchmarkSwitcher.FromAssembly(typeof(ManyRuns).Assembly).Run(args);
return 0;
