using System.Security.Cryptography;
using PvCommon.Encryption;
using Quarn;

namespace PvCommon.Loader.Quarn;

/// <summary>Opens a file as a bundle; null where it is none. An enciphered one is deciphered only where it is read.</summary>
public sealed class LocalAssetBundleStreamLoader(string path) : ResourceLoader<AssetBundle?>(new ResourceInfo(null, null, path, 0, null))
{
    private readonly Func<ICryptoTransform>? _createEncryptor;

    public LocalAssetBundleStreamLoader(string path, string password, byte[] uniqueSalt)
        : this(path) => _createEncryptor = () => SeekableAesStream.CreateEncryptor(password, uniqueSalt);

    public override Task<AssetBundle?> LoadAsync() => Task.Run(() =>
    {
        var file = File.OpenRead(ResourceInfo!.Url!);
        return AssetBundle.TryOpen(_createEncryptor is null ? file : new SeekableAesStream(file, _createEncryptor()));
    });
}
