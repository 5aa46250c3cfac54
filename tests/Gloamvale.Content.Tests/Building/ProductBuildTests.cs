/*
 * Checks that ProductBuild.Run makes only new or changed products and deletes those no longer
 * listed. Each test runs the build twice on one folder, and the Product helper notes in _made
 * which products were really made.
 */
using Gloamvale.Content.Building;

namespace Gloamvale.Content.Tests.Building;

public sealed class ProductBuildTests : IDisposable
{
    private const string Folder = "product-build-tests";
    private readonly List<string> _made = [];

    [Fact]
    public void MakesWhatChangedAndRemovesWhatIsGone()
    {
        ProductBuild.Run(Folder, [Product("same", "1"), Product("changed", "1"), Product("gone", "1")]);
        // Forgets the first run, so that only what the second one makes is counted.
        _made.Clear();

        ProductBuild.Run(Folder, [Product("same", "1"), Product("changed", "2"), Product("new", "1")]);

        Assert.Equal(["changed", "new"], _made.Order());
        var files = Directory.GetFiles(Path.Combine(Folders.Products, Folder)).Select(file => Path.GetFileName(file)!);
        Assert.Equal(["changed", "new", "same"], files.Order());
    }

    [Fact]
    public void KeepsAProductWhosePlaceIsWrittenWithTheOtherSeparator()
    {
        ProductBuild.Run(Folder, [Product("deep/same", "1")]);
        // Where the backslash is no separator, this names a second file beside the product's own.
        var place = Path.Combine(Folders.Products, Folder, @"deep\same");
        File.WriteAllText(place, "");

        ProductBuild.Run(Folder, [Product("deep/same", "1")]);

        Assert.True(File.Exists(place));
    }

    public void Dispose()
    {
        // xUnit calls this after each test, so the next one starts without products or stamps.
        Directory.Delete(Path.Combine(Folders.Products, Folder), recursive: true);
        Directory.Delete(Path.Combine(Folders.Stamps, Folder), recursive: true);
    }

    private Product Product(string name, string fingerprint) => new($"{Folder}/{name}", fingerprint, () =>
    {
        lock (_made)
        {
            _made.Add(name);
        }

        return [1];
    });
}
