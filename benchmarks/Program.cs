using BenchmarkDotNet.Running;
using Benchmarks.Dungeon;

if (args is ["runs", .. var counts])
{
    return ManyRuns.Play(counts is [var count] ? int.Parse(count) : 300);
}

if (args is ["whole", .. var seeds])
{
    return WholeRuns.Play(seeds is [var first, var last] ? (int.Parse(first), int.Parse(last)) : (1, 100));
}

if (args is ["balance", var dungeon, .. var runs])
{
    var (from, to) = runs is [var start, var end] ? (int.Parse(start), int.Parse(end)) : (1, 200);
    return Balance.Play(int.Parse(dungeon), from, to);
}

BenchmarkSwitcher.FromAssembly(typeof(ManyRuns).Assembly).Run(args);
return 0;
