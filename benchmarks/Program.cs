using BenchmarkDotNet.Running;
using Benchmarks.App;
using Benchmarks.Dungeon;

if (args is ["runs", .. var counts])
{
    return ManyRuns.Play(counts is [var count] ? int.Parse(count) : 300);
}

if (args is ["whole", .. var seeds])
{
    return WholeRuns.Play(seeds is [var first, var last] ? (int.Parse(first), int.Parse(last)) : (1, 100));
}

if (args is ["monkey", var firstSeed, var lastSeed])
{
    return Monkeys.Play(int.Parse(firstSeed), int.Parse(lastSeed));
}

if (args is ["balance", var place, var hero, var from, var to])
{
    return place == "story"
        ? Balance.PlayStory(int.Parse(hero), int.Parse(from), int.Parse(to))
        : Balance.PlayDungeon(int.Parse(place), int.Parse(hero), int.Parse(from), int.Parse(to));
}

BenchmarkSwitcher.FromAssembly(typeof(ManyRuns).Assembly).Run(args);
return 0;
