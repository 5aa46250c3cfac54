using System.Security.Cryptography;
using GeneratedCommon;
using PvCommon.Loader;
using PvCommon.Loader.Quarn;
using PvCommon.Storage;
using PvCommon.Tests.Network;
using Quarn;
using Reply = PvCommon.Tests.Network.TestServer.Reply;

namespace PvCommon.Tests.Loading;

public sealed class DownloadTests : IDisposable
{
    private static readonly byte[] Old = "old content"u8.ToArray();
    private static readonly byte[] New = "new content"u8.ToArray();

    private readonly FrameLoop _loop = Boot.Start();
    private readonly LocalFolderStorage _storage = new(Directory.CreateTempSubdirectory("downloads").FullName);
    private readonly TestServer _server;
    private Reply _reply = Reply.Of(Old);

    public DownloadTests()
    {
        _server = new TestServer(_ => _reply);
        _loop.Step();
    }

    private string[] Files => [.. Directory.EnumerateFiles(_storage.BasePath, "*", SearchOption.AllDirectories).Select(File.ReadAllText)];

    public void Dispose()
    {
        _server.Dispose();
        _storage.Delete();
        PictureFile.Measure = null;
    }

    [Theory]
    [InlineData("cut")]
    [InlineData("altered")]
    [InlineData("too long")]
    [InlineData("empty")]
    public void ABadDownloadIsRefusedAndTheOlderCopyStays(string fault)
    {
        Load(Describe(Old));
        _reply = fault switch
        {
            "cut" => Reply.Of(New[..5], length: New.Length),
            "altered" => Reply.Of("bad content"u8.ToArray()),
            "too long" => Reply.Of([.. New, 0]),
            _ => Reply.Of([]),
        };
        Assert.ThrowsAny<Exception>(() => Load(Describe(New)));
        Assert.Equal(["old content"], Files);

        _reply = Reply.Of(New);
        Assert.Equal(New, Load(Describe(New)));
        Assert.Equal(["new content"], Files);
    }

    [Fact]
    public void ACopyIsFetchedOnceUnlessItIsHalfWrittenOrDamaged()
    {
        var info = Describe(Old, hash: Convert.ToHexString(MD5.HashData(Old)));
        _storage.OpenFolder("a.bin");
        _storage.Write(info.ToFilePath() + ".unfinished", Old[..4]);
        _loop.StepUntilDone(Task.WhenAll(info.GetBytesLoader(_storage).LoadAsync(), info.GetBytesLoader(_storage).LoadAsync()));
        Assert.Equal(Old, Load(info));
        Assert.Matches(@"^/a\.bin\?v=1&time=\d+$", Assert.Single(_server.Requests).Path);

        _storage.Write(info.ToFilePath(), Old[..4]);
        Assert.Equal(Old, Load(info));
        Assert.Equal(["old content"], Files);
    }

    [Theory]
    [InlineData("/?x", null)]
    [InlineData("/.?x", null)]
    [InlineData("/..?x", null)]
    [InlineData("/..\\..?x", null)]
    [InlineData("/a.png", "")]
    [InlineData("/a.bin", "3")]
    [InlineData("/a.bin", "../../../../../../../../../tmp/x")]
    public void NoNameOrHashFromAServerTouchesOtherFiles(string path, string? hash)
    {
        _storage.Write("precious", "precious");
        Assert.Throws<ResourceLoaderException>(() => Load(Describe(Old, path, hash)));
        Assert.Equal(["precious"], Files);
        Assert.Empty(_server.Requests);
    }

    [Theory]
    [InlineData(MimeTypes.AssetBundle, 0, 5)]
    [InlineData(MimeTypes.Png, 0, 5)]
    [InlineData(MimeTypes.Png, 8, 5)]
    [InlineData(MimeTypes.Jpeg, 9, 1)]
    public void WhatIsOfNoUseIsDeletedAndFetchedAgain(string type, int width, int requests)
    {
        PictureFile.Measure = _ => width > 0 ? (width, 8) : null;
        var loaded = _loop.StepUntilDone(Describe(Old, type: type).GetLoader(_storage)!.LoadAsync());
        Assert.Equal((requests, requests == 1, requests == 1), (_server.Requests.Count, loaded is Texture, Files is [_]));
    }

    [Fact]
    public void ThePreloaderSkipsWhatIsThereAndAsksAfterEveryFewFailures()
    {
        Load(Describe(Old));
        var preloader = new AssetBundlePreloader([Describe(Old), null, Describe(Old, "/b"), Describe(New, "/c")], _storage);
        var questions = new List<int>();
        var failure = Assert.Throws<ResourceLoaderException>(() => _loop.StepUntilDone(preloader.PreloadAllAsync(2, question =>
        {
            questions.Add(question.RetryCount);
            return Task.FromResult(question.RetryCount == 1);
        })));

        Assert.Equal([1, 2], questions);
        Assert.Equal((_server.Url + "/c", 1 + 1 + 4), (failure.Url, _server.Requests.Count));
        Assert.Equal((1, 2), (preloader.LoadingInfo.Item!.Top, preloader.LoadingInfo.Item.Bottom));
    }

    [Fact]
    public void PartsLoadSideBySideAndJoinInTheirOrder()
    {
        TaskCompletionSource<byte[]>[] parts = [new(), new(), new()];
        var started = 0;
        var whole = parts.Select(_ => new DelegateResourceLoader<byte[]>(_ => parts[started++].Task)).ToArray().Merge().LoadAsync();
        Assert.Equal(3, started);
        parts[2].SetResult([6]);
        parts[0].SetResult([1, 2]);
        parts[1].SetResult([3, 4, 5]);
        Assert.Equal([1, 2, 3, 4, 5, 6], _loop.StepUntilDone(whole));
    }

    private ResourceInfo Describe(byte[] content, string path = "/a.bin?v=1", string? hash = null, string type = MimeTypes.OctetStream) =>
        new(hash ?? Convert.ToHexStringLower(SHA256.HashData(content)), "1", _server.Url + path, content.Length, type);

    private byte[] Load(ResourceInfo info) => _loop.StepUntilDone(info.GetBytesLoader(_storage).LoadAsync());
}
