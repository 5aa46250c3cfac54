/*
 * Packs a small folder of assets into a bundle, opens it and checks what each name and type
 * yields. The constructor writes the files, packs and opens them, and then adds two assets that
 * exist only in memory. One test goes through successful lookups, the other through unknown names,
 * wrong types and damaged bundles. Dispose removes everything from the disk.
 */
namespace Quarn.Tests.Assets;

public sealed class AssetBundleTests : IDisposable
{
    /// <summary>The head of a picture file: 40 pixels wide, 20 high.</summary>
    private static readonly byte[] Picture = [0x89, 0x50, 0x4E, 0x47, 0x0D, 0x0A, 0x1A, 0x0A, 0, 0, 0, 13, 0x49, 0x48, 0x44, 0x52, 0, 0, 0, 40, 0, 0, 0, 20];

    private readonly string _folder = Directory.CreateTempSubdirectory("bundle").FullName;
    private readonly AssetBundle _bundle;

    public AssetBundleTests()
    {
        // Made for its side effects alone, ahead of the objects that the templates create.
        _ = new FrameLoop();
        // Written with capitals and also loaded without them, since names are found whatever their
        // case. The picture has a header but no pixels, so loading it must get by with the header.
        Write("Images/Badge.png", Picture);
        Write("images/tiles.png", Picture);
        // Twelve areas, so that sorting by name would show: tiles_10 would come before tiles_2.
        Write("images/tiles.sprites", stream => new SpriteSheet(10, [.. Enumerable.Range(0, 12).Select(i => new SpriteArea($"tiles_{i}", i, 0, 1, 20, 0, 0))]).Write(stream));
        Write("kinemora/fuse.png", Picture);
        Write("kinemora/fuse.kinemora", new KinemoraTemplate(1, ["kinemora/fuse"], [new(0, 0, 0, 8, 8, 4, 4)], [new("spark")], [new("burn", 10, 5, [])]).Write);
        Write("sounds/bell.ogg", File.ReadAllBytes(Path.Combine(AppContext.BaseDirectory, "Audio", "loop.ogg")));
        Write("binary/release/Item.Item.bytes", "灯り"u8.ToArray());
        AssetBundle.Pack(_folder, BundlePath);
        _bundle = AssetBundle.Open(BundlePath);
        _bundle.Add(new Template("Prefabs/Lamp", () => new QuarnObject("lamp")));
        _bundle.Add(new RenderTarget("RenderTexture/Hero", 8, 8));
    }

    /// <summary>
    /// Beside the folder, not in it, so the bundle is never among the files being packed. Dispose
    /// therefore deletes it separately.
    /// </summary>
    private string BundlePath => _folder + ".bundle";

    public void Dispose()
    {
        // Closed first, because Windows doesn't delete a file that is held open.
        _bundle.Dispose();
        File.Delete(BundlePath);
        Directory.Delete(_folder, true);
    }

    [Fact]
    public void TheTypeDecidesWhatANameStandsFor()
    {
        Assert.Equal((40, 20), (_bundle.Load<Texture>("Images/Badge").Width, _bundle.Load<Texture>("images/badge").Height));
        Assert.Same(_bundle.Load<Texture>("images/badge"), _bundle.Load<Sprite>("images/badge").Texture);
        // Without a sprite sheet the whole picture is one sprite around its middle, at 100 pixels
        // a unit: 40 by 20 pixels become 0.4 by 0.2.
        Assert.Equal(new Rect(-0.2f, -0.1f, 0.4f, 0.2f), _bundle.Load<Sprite>("images/badge").WorldArea);
        Assert.Equal(Enumerable.Range(0, 12).Select(i => $"tiles_{i}"), _bundle.LoadAll<Sprite>("images/tiles").Select(sprite => sprite.Name));
        Assert.Equal("灯り", _bundle.Load<TextAsset>("Binary/Release/Item.Item").Text);
        Assert.Equal(6, _bundle.Load<SoundClip>("sounds/bell").Length);
        Assert.Equal("lamp", _bundle.Load<Template>("prefabs/lamp").Instantiate().Name);
        Assert.Equal(0, _bundle.Load<Template>("Kinemora/Fuse").Instantiate().GetComponent<KinemoraRoot>()!.FindPart("spark"));
        Assert.Same(_bundle.Load<Texture>("rendertexture/hero"), _bundle.Load<RenderTarget>("RenderTexture/Hero"));
        // The texture and its twelve sprites.
        Assert.Equal(13, _bundle.LoadAll<object>("images/tiles").Length);
        Assert.Contains("images/badge", _bundle.Names);
    }

    [Fact]
    public void AWrongNameAWrongTypeAndADamagedFileSaySo()
    {
        Assert.False(_bundle.Contains("images/bagde"));
        Assert.Contains("images/bagde", Assert.Throws<KeyNotFoundException>(() => _bundle.Load<Sprite>("images/bagde")).Message, StringComparison.Ordinal);
        Assert.Contains("SoundClip", Assert.Throws<InvalidCastException>(() => _bundle.Load<SoundClip>("images/badge")).Message, StringComparison.Ordinal);
        // Load throws for a type that the name can't give, while LoadAll returns an empty array.
        Assert.Empty(_bundle.LoadAll<SoundClip>("images/badge"));

        var damaged = _folder + "/damaged.bundle";
        var bytes = File.ReadAllBytes(BundlePath);
        // A bundle cut short is refused on opening, with its path in the message. The slice is a
        // copy, so the whole content is still in bytes for the next case.
        File.WriteAllBytes(damaged, bytes[..5000]);
        Assert.Contains(damaged, Assert.Throws<InvalidDataException>(() => AssetBundle.Open(damaged)).Message, StringComparison.Ordinal);

        // Changes a single byte inside the sound. The bundle still opens, and the damage is
        // reported only when that sound is loaded, under its file name.
        bytes[bytes.AsSpan().IndexOf("OggS"u8) + 1000]++;
        File.WriteAllBytes(damaged, bytes);
        using var bundle = AssetBundle.Open(damaged);
        Assert.Contains("sounds/bell.ogg", Assert.Throws<InvalidDataException>(() => bundle.Load<SoundClip>("sounds/bell")).Message, StringComparison.Ordinal);
    }

    private void Write(string name, byte[] bytes)
    {
        var path = Path.Combine(_folder, name);
        Directory.CreateDirectory(Path.GetDirectoryName(path)!);
        File.WriteAllBytes(path, bytes);
    }

    /// <summary>
    /// Collects in memory what a writer puts out, so that sheets and templates reach the disk the
    /// same way as plain bytes.
    /// </summary>
    private void Write(string name, Action<Stream> write)
    {
        using var stream = new MemoryStream();
        write(stream);
        Write(name, stream.ToArray());
    }
}
