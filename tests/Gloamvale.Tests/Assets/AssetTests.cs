/*
 * Checks how packed assets are found by name and type, what happens when a name or a bundle is
 * missing, and which names items, characters and states lead to. Pack builds a real bundle on disk
 * once for the class, and the constructor hands its manager to the static AssetBundleAssetLoader
 * before each test. Tests that need a manager with nothing opened yet make their own over the same
 * folder or over an empty one.
 */
using InGame;
using Pelvane.Gloamvale;
using PvCommon.Loader;
using Quarn;

namespace Gloamvale.Tests.Assets;

public sealed class AssetTests : IDisposable
{
    /// <summary>
    /// Has to stand above Manager: static fields are initialized in the order they are written, and
    /// Pack reads this one.
    /// </summary>
    private static readonly string Folder = Path.Combine(AppContext.BaseDirectory, "Packed");
    private static readonly AssetBundleManager Manager = Pack();

    public AssetTests()
    {
        // A frame loop of an earlier test would let whoever awaits wait for its next frame.
        SynchronizationContext.SetSynchronizationContext(null);
        // Blocks until the loader is ready, because the synchronous Load calls in the tests cannot
        // wait for it.
        AssetBundleAssetLoader.InitializeAsync(Manager, "gloamvale").Wait();
    }

    /// <summary>
    /// The flag is static and would otherwise stay on for later tests, where a missing picture has
    /// to throw.
    /// </summary>
    public void Dispose() => AssetBundleAssetLoader.ReplacesMissingPictures = false;

    [Fact]
    public void ATemplateMayCarryTheNameOfThePictureThatItShows()
    {
        // Pack also stores a picture called prefabs/lamp, so from here on the requested type
        // decides which of the two is returned.
        AssetBundleAssetLoader.Add(new Template("Prefabs/Lamp", () => new QuarnObject("lamp")));
        _ = new FrameLoop();

        Assert.Equal("lamp", AssetBundleAssetLoader.Load<Template>("PREFABS/lamp").Instantiate().Name);
        // 40 is the width written into the picture by Pack, which proves that the packed file was
        // read and not the template.
        Assert.Equal(40, AssetBundleAssetLoader.Load<Sprite>("prefabs/Lamp").Texture.Width);
    }

    [Fact]
    public void AMissingPictureFailsInTestsAndStandsOutInTheGame()
    {
        Assert.Throws<KeyNotFoundException>(() => AssetBundleAssetLoader.Load<Sprite>("Images/Item/sword_98"));

        var log = new List<LogEntry>();
        AssetBundleAssetLoader.ReplacesMissingPictures = true;
        Log.Received += log.Add;
        // Both spellings mean the same picture, so the second load must not add another log entry.
        var sprites = new[] { AssetBundleAssetLoader.Load<Sprite>("Images/Item/sword_98"), AssetBundleAssetLoader.Load<Sprite>("images/item/SWORD_98") };
        // Removing works although log.Add is written anew, since delegates with the same target
        // and method are equal.
        Log.Received -= log.Add;

        Assert.All(sprites, sprite => Assert.Equal("missing", sprite.Name));
        Assert.Contains("Images/Item/sword_98", Assert.Single(log).Text, StringComparison.Ordinal);
        // The replacement is for pictures only; an unknown template throws even with the flag on.
        Assert.Throws<KeyNotFoundException>(() => AssetBundleAssetLoader.Load<Template>("Prefabs/Nothing"));
    }

    [Fact]
    public void AProviderLeavesToOthersWhatItDoesNotHave()
    {
        // RootPath goes in front of each name, so "White" is looked up as images/white.
        using var provider = new AssetBundleResourceProvider { RootPath = "Images" };

        Assert.Equal("white", provider.LoadAsync<Sprite>("White")!.Result.Name);
        Assert.Equal(14, provider.LoadAllAsync<Sprite>("Floor/itemset_00")!.Result.Count());
        // The missing name gives null in place of a task, which tells the caller to ask another
        // provider.
        Assert.Null(provider.LoadAsync<Sprite>("black"));
        Assert.Null(provider.LoadAllAsync<SoundClip>("white"));
        // Here the name exists but the type is wrong, so a failed task comes back and not null.
        // Task.Exception wraps the cause in an AggregateException, hence InnerException.
        Assert.IsType<InvalidCastException>(provider.LoadAsync<SoundClip>("white")!.Exception!.InnerException);
    }

    [Fact]
    public async Task OnlyAnAssetWithAnUnknownNameFailsAtTheCall()
    {
        Assert.Equal("white", (await AssetBundleAssetLoader.LoadAsync<Sprite>("images/WHITE")).Name);
        await Assert.ThrowsAsync<InvalidCastException>(() => AssetBundleAssetLoader.LoadAsync<SoundClip>("images/white"));
        // The lambda drops the task, so this passes only if the exception is thrown by the call
        // itself. The wrong type above shows up when the task is awaited.
        Assert.Contains("Images/Black", Assert.Throws<KeyNotFoundException>(() => { _ = AssetBundleAssetLoader.LoadAsync<Sprite>("Images/Black"); }).Message, StringComparison.Ordinal);
    }

    [Fact]
    public async Task ABundleThatCouldNotBeOpenedIsTriedAgain()
    {
        var streamingAssets = Directory.CreateTempSubdirectory("bundles").FullName;
        var manager = new AssetBundleManager(streamingAssets);
        // The folder is still empty, so the first attempt has to fail.
        await Assert.ThrowsAsync<ResourceLoaderException>(() => manager.LoadAssetBundleAsync("gloamvale"));

        var folder = Directory.CreateDirectory(AssetBundleManager.GetFolder(streamingAssets)).FullName;
        File.Copy(Path.Combine(AssetBundleManager.GetFolder(Folder), "gloamvale"), Path.Combine(folder, "gloamvale"));

        // The same manager has to succeed now, so a failed attempt must not be remembered as the
        // bundle's result.
        Assert.NotEmpty(await manager.GetAllAssetNamesAsync("gloamvale"));
    }

    [Fact]
    public async Task AssetsOfABundleAreThereOnceItIsOpen()
    {
        // A manager of its own is needed, because the shared one has already opened this bundle.
        var manager = new AssetBundleManager(Folder);
        // Without an open bundle the synchronous call returns null; it neither opens the bundle
        // nor throws.
        Assert.Null(manager.LoadAsset("gloamvale", "images/white", typeof(Sprite)));

        var sprite = await manager.LoadAssetAsync("gloamvale", "images/white", typeof(Sprite));

        Assert.Same(sprite, manager.LoadAsset("gloamvale", "Images/White", typeof(Sprite)));
        Assert.Null(manager.LoadAsset("gloamvale", "images/black", typeof(Sprite)));
        Assert.Equal(14, manager.LoadAssetAll("gloamvale", "images/floor/itemset_00", typeof(Sprite))!.Count);
        // Names come back in lower case, sorted and without extension, and the sheet next to
        // itemset_00 adds no entry.
        Assert.Equal(["images/floor/itemset_00", "images/item/sword_03", "images/white", "prefabs/lamp"], await manager.GetAllAssetNamesAsync("gloamvale"));
    }

    [Fact]
    public void AnItemWithoutAPictureOfItsOwnIsWhite()
    {
        Assert.Equal("itemset_00_14", ResourceLoader.LoadItemIconSprite(ItemCategoryType.Medal).Name);
        // The packed sheet ends at itemset_00_14, so the value 15 finds no area and falls back to
        // white.
        Assert.Equal("white", ResourceLoader.LoadItemIconSprite((ItemCategoryType)15).Name);
        Assert.Equal("sword_03", ResourceLoader.LoadItemIconSprite(ItemCategoryType.Weapon, 3).Name);
        // Only sword_03 is packed; number 4 falls back to white rather than to a picture of its
        // category.
        Assert.Equal("white", ResourceLoader.LoadItemIconSprite(ItemCategoryType.Weapon, 4).Name);
        Assert.Equal("white", ResourceLoader.LoadItemIconSprite(0, 3).Name);
    }

    [Fact]
    public async Task ABundleThatCannotBeOpenedNamesItsFile()
    {
        var missing = await Assert.ThrowsAsync<ResourceLoaderException>(() => Manager.LoadAssetBundleAsync("elsewhere"));
        // This file exists, but Pack filled it with plain text, so it fails on its content and not
        // on its absence.
        var damaged = await Assert.ThrowsAsync<ResourceLoaderException>(() => Manager.LoadAssetBundleAsync("damaged"));

        Assert.StartsWith($"Failed downloading bundle elsewhere from {missing.Url}", missing.Message, StringComparison.Ordinal);
        Assert.Equal("damaged is not a valid asset bundle.", damaged.Message);
    }

    /// <summary>
    /// Two digits are enough up to 99; from 100 on the number is padded to five, so 100 becomes
    /// 00100 in each of its three places.
    /// </summary>
    [Theory]
    [InlineData("Kinemora/player_99/Prefab/player_99_player_99", 99)]
    [InlineData("Kinemora/player_00100/Prefab/player_00100_player_00100", 100)]
    public void LargeNumbersHaveFiveDigits(string path, int character) => Assert.Equal(path, BundlePath.GetPlayerCharacter(character));

    [Fact]
    public void OnlySomeStatesShowAMark()
    {
        Assert.Equal("Kinemora/effect_status/Prefab/effect_status_sleep", BundlePath.GetStatusIcon(StatusType.DeepSleep));
        Assert.Null(BundlePath.GetStatusIcon(StatusType.OffenseUp));
        // Two states combined match no single mark, so the result is null.
        Assert.Null(BundlePath.GetStatusIcon(StatusType.Sleep | StatusType.Blindness));
    }

    /// <summary>
    /// Writes the source files, packs them as gloamvale and puts a broken bundle beside it. Names,
    /// sizes and counts expected by the tests come from here.
    /// </summary>
    private static AssetBundleManager Pack()
    {
        // The head of a picture file: 40 pixels wide, 20 high.
        byte[] picture = [0x89, 0x50, 0x4E, 0x47, 0x0D, 0x0A, 0x1A, 0x0A, 0, 0, 0, 13, 0x49, 0x48, 0x44, 0x52, 0, 0, 0, 40, 0, 0, 0, 20];
        var sources = Path.Combine(Folder, "Sources");
        foreach (var name in (string[])["prefabs/lamp", "images/white", "images/item/sword_03", "images/floor/itemset_00"])
        {
            // File.WriteAllBytes creates no folders, and the names contain some.
            Directory.CreateDirectory(Path.GetDirectoryName(Path.Combine(sources, name))!);
            File.WriteAllBytes(Path.Combine(sources, name + ".png"), picture);
        }

        // The sheet shares its name with the picture it divides. The block closes the stream
        // before AssetBundle.Pack reads the folder.
        using (var sheet = File.Create(Path.Combine(sources, "images/floor/itemset_00.sprites")))
        {
            // Fourteen areas, itemset_00_1 to itemset_00_14, which is where the expected counts of
            // 14 come from.
            new SpriteSheet(100, [.. Enumerable.Range(1, 14).Select(i => new SpriteArea($"itemset_00_{i}", i, 0, 1, 1))]).Write(sheet);
        }

        var bundles = Directory.CreateDirectory(AssetBundleManager.GetFolder(Folder)).FullName;
        AssetBundle.Pack(sources, Path.Combine(bundles, "gloamvale"));
        File.WriteAllText(Path.Combine(bundles, "damaged"), "no bundle");
        return new AssetBundleManager(Folder);
    }
}
