using System.Net;
using System.Security.Cryptography;
using PvCommon.Encryption;
using PvCommon.Http;
using Quarn;

namespace PvCommon.Loader.Quarn;

/// <summary>Opens a file as a bundle; null where it is none. An enciphered one is held in memory as a whole.</summary>
public sealed class LocalAssetBundleLoader(string path) : ResourceLoader<AssetBundle?>(new ResourceInfo(null, null, path, 0, null))
{
    private readonly Func<ICryptoTransform>? _createDecryptor;
    private readonly bool _isAndroid;

    /// <param name="path">Where the file lies.</param>
    /// <param name="password">With which it was enciphered.</param>
    /// <param name="salt">Every file needs its own.</param>
    /// <param name="isAndroid">Whether the path is an address to be requested.</param>
    public LocalAssetBundleLoader(string path, string password, byte[] salt, bool isAndroid)
        : this(path) => (_createDecryptor, _isAndroid) = (() => ICryptoTransformFactory.CreateAesDecryptor(password, salt), isAndroid);

    private string Path => ResourceInfo!.Url!;

    public override async Task<AssetBundle?> LoadAsync()
    {
        if (_createDecryptor is null)
        {
            return await Task.Run(() => AssetBundle.TryOpen(File.OpenRead(Path)));
        }

        var buffer = await (_isAndroid ? RequestAsync() : File.ReadAllBytesAsync(Path));
        using var decryptor = _createDecryptor();
        using var plain = new CryptoStream(new MemoryStream(buffer), decryptor, CryptoStreamMode.Read);
        var length = plain.ReadAtLeast(buffer, buffer.Length, throwOnEndOfStream: false);
        return AssetBundle.TryOpen(new MemoryStream(buffer, 0, length));
    }

    private async Task<byte[]> RequestAsync()
    {
        using var exchange = new HttpExchange(HttpMethod.Get, Path, null, null) { MaxBytes = FetchlingLoader.MaxBytes };
        await exchange.SendAsync();
        if (exchange is { Error: null, Status: HttpStatusCode.OK })
        {
            return exchange.Body;
        }

        var error = exchange.Error ?? exchange.CreateStatusError();
        Log.Error(error.Message);
        throw new IOException($"Failed downloading bundle {Path} : {error.Message}", error);
    }
}
