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
    return Balance.Play(int.Parse(dungeon), runs is [var number] ? int.Parse(number) : 200);
}

BenchmarkSwitcher.FromAssembly(typeof(ManyRuns).Assembly).Run(args);
return 0;
