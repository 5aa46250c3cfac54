using System.Security.Cryptography;
using PvCommon.Encryption;
using PvCommon.Loader;
using PvCommon.Loader.Quarn;
using PvCommon.Resource.Quarn;
using PvCommon.Storage;
using Quarn;

namespace PvCommon.Tests.Loading;

public sealed class BundleTests : IDisposable
{
    private const string Password = "password";

    private static readonly byte[] Salt = "salt of one file"u8.ToArray();

    private readonly FrameLoop _loop = Boot.Start();
    private readonly LocalFolderStorage _folder = new(Directory.CreateTempSubdirectory("bundles").FullName);

    public void Dispose() => _folder.Delete();

    [Fact]
    public void TheCipherCountsBlocksFromOneAndIsReadAtAnyOffset()
    {
        var random = new Random(1);
        var plain = new byte[1000];
        random.NextBytes(plain);
        var file = new MemoryStream();
        using var stream = new SeekableAesStream(file, SeekableAesStream.CreateEncryptor(Password, Salt));
        stream.Write(plain, 0, 21);
        stream.Write(plain, 21, plain.Length - 21);

        using var aes = Aes.Create();
        aes.Key = Rfc2898DeriveBytes.Pbkdf2(Password, Salt, 1000, HashAlgorithmName.SHA1, 16);
        var secondKeyBlock = aes.EncryptEcb([2, .. new byte[15]], PaddingMode.None);
        Assert.Equal(plain[16..32].Zip(secondKeyBlock, static (a, b) => (byte)(a ^ b)), file.ToArray()[16..32]);
        for (var offset = 0; offset < plain.Length; offset++)
        {
            var buffer = new byte[60];
            stream.Position = offset;
            var count = stream.Read(buffer, 10, random.Next(1, 40));
            Assert.Equal([.. new byte[10], .. plain.AsSpan(offset, count), .. new byte[50 - count]], buffer);
        }
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void AnEncipheredBundleEqualsThePlainOneAtEveryLoad(bool isStreamed)
    {
        var text = string.Concat(Enumerable.Range(0, 20_000));
        var plain = File.ReadAllBytes(Pack("plain", ("long.txt", text)));
        var path = Path.Combine(_folder.BasePath, "secret");
        using (Stream file = isStreamed
            ? new SeekableAesStream(File.Create(path), SeekableAesStream.CreateEncryptor(Password, Salt))
            : new CryptoStream(File.Create(path), ICryptoTransformFactory.CreateAesEncryptor(Password, Salt), CryptoStreamMode.Write))
        {
            file.Write(plain);
        }

        IResourceLoader<AssetBundle?> loader = isStreamed ? new LocalAssetBundleStreamLoader(path, Password, Salt) : new LocalAssetBundleLoader(path, Password, Salt, false);
        for (var i = 0; i < 2; i++)
        {
            using var bundle = _loop.StepUntilDone(loader.LoadAsync());
            Assert.Equal(text, bundle!.Load<TextAsset>("long").Text);
        }

        Assert.Null(_loop.StepUntilDone(new LocalAssetBundleLoader(path).LoadAsync()));
    }

    [Fact]
    public void AssetsAreFoundByShortKeysInTheBundleThatCameLast()
    {
        var cache = new AssetBundleCacheManager();
        _loop.StepUntilDone(cache.AddAssetBundleAsync(new LocalAssetBundleLoader(Pack("first", ("texts/a.txt", "first"), ("texts/b.c.txt", "dotted")))));
        _loop.StepUntilDone(cache.AddAssetBundleAsync(new LocalAssetBundleLoader(Pack("last", ("assets/ResourcesOfAssetBundleSource/texts/a.txt", "last")))));
        var texts = new StringResourceProvider(new LocalAssetBundleResourceProvider(cache) { RootPath = "Texts" });

        Assert.Equal("last", _loop.StepUntilDone(texts.LoadAsync<string>("A")!));
        Assert.Equal(["dotted"], _loop.StepUntilDone(texts.LoadAllAsync<string>("b.c")!));
        Assert.True(texts.LoadAsync<string>("missing") is null);
    }

    [Fact]
    public void APictureOutlivesTheFileOfItsPackage()
    {
        _loop.Step();
        var path = Pack("pictures", ("a.png", "pixels"));
        var picture = (PictureFile)_loop.StepUntilDone(new AssetBundleResourcePackage(new LocalAssetBundleLoader(path)).LoadAsync(null, typeof(Texture)))!;
        _loop.Step(3);
        File.Open(path, FileMode.Truncate, FileAccess.Write, FileShare.None).Dispose();
        Assert.Equal("pixels"u8, picture.Read());
    }

    private string Pack(string name, params (string Path, string Text)[] files)
    {
        foreach (var (file, text) in files)
        {
            _folder.OpenFolder(Path.Combine(name, Path.GetDirectoryName(file)!)).Write(Path.GetFileName(file), text);
        }

        var folder = Path.Combine(_folder.BasePath, name);
        AssetBundle.Pack(folder, folder + ".bundle");
        return folder + ".bundle";
    }
}
