using System.Collections.Concurrent;
using System.Diagnostics;

namespace Gloamvale.Content.Building;

/// <summary>Makes the products whose sources changed, in parallel, and removes those that nothing makes any more.</summary>
internal static class ProductBuild
{
    /// <summary>Brings a top folder such as "sounds", which holds these products and no others, up to date.</summary>
    /// <param name="folder">The folder's name.</param>
    /// <param name="products">All that belongs there.</param>
    /// <param name="isWanted">Leaves the others as they are, stale or not.</param>
    public static void Run(string folder, IReadOnlyCollection<Product> products, Func<Product, bool>? isWanted = null)
    {
        var watch = Stopwatch.StartNew();
        RemoveLeftovers(folder, products);
        var stale = products.Where(isWanted ?? (_ => true)).Where(IsStale).ToList();
        var done = 0;

        // Neighbours tend to be as costly as each other, so each free core takes just the next one.
        var oneByOne = Partitioner.Create(stale, EnumerablePartitionerOptions.NoBuffering);
        Parallel.ForEach(oneByOne, new ParallelOptions { MaxDegreeOfParallelism = Environment.ProcessorCount }, product =>
        {
            Save(PlaceOf(product), product.Make());
            Directory.CreateDirectory(Path.GetDirectoryName(StampOf(product))!);
            File.WriteAllText(StampOf(product), product.Fingerprint);
            Report($"{Interlocked.Increment(ref done),5}/{stale.Count}  {product.Asset}", isLast: false);
        });
        Report($"{folder}: {stale.Count} made, {products.Count - stale.Count} unchanged, {watch.Elapsed.TotalSeconds:0.0} s", isLast: true);
    }

    /// <summary>In a terminal, one line renews itself; a file keeps them all.</summary>
    private static void Report(string text, bool isLast)
    {
        if (Console.IsOutputRedirected)
        {
            Console.WriteLine(text);
        }
        else
        {
            Console.Write($"\r{text,-79}{(isLast ? Environment.NewLine : "")}");
        }
    }

    private static string PlaceOf(Product product) => Path.Combine(Folders.Products, product.Asset);

    private static string StampOf(Product product) => Path.Combine(Folders.Stamps, product.Asset);

    private static bool IsStale(Product product) =>
        !File.Exists(PlaceOf(product)) || !File.Exists(StampOf(product)) || File.ReadAllText(StampOf(product)) != product.Fingerprint;

    private static void Save(string place, byte[] content)
    {
        Directory.CreateDirectory(Path.GetDirectoryName(place)!);
        // A killed build must not leave half a file behind that looks whole.
        var unfinished = place + ".part";
        File.WriteAllBytes(unfinished, content);
        File.Move(unfinished, place, overwrite: true);
    }

    private static void RemoveLeftovers(string folder, IEnumerable<Product> products)
    {
        var wanted = products.Select(product => product.Asset).ToHashSet();
        var place = Directory.CreateDirectory(Path.Combine(Folders.Products, folder));
        foreach (var file in place.EnumerateFiles("*", SearchOption.AllDirectories))
        {
            if (!wanted.Contains(Path.GetRelativePath(Folders.Products, file.FullName).Replace('\\', '/')))
            {
                file.Delete();
            }
        }
    }
}
