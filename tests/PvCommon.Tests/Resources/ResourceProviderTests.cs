using PvCommon.Loader;
using PvCommon.Resource;
using PvCommon.Resource.Quarn;
using Quarn;

namespace PvCommon.Tests.Resources;

public sealed class ResourceProviderTests
{
    [Fact]
    public void TheFirstProviderThatHasAnAssetAnswersEvenIfItFails()
    {
        using var group = new ResourceProviderGroup
        {
            Children = { new Texts("en", ("greeting", "hello"), ("broken", null)), new Texts("", ("greeting", "灯"), ("farewell", "り"), ("broken", "whole")) },
        };
        using var raw = new RawDataResourceProvider(group);

        Assert.Equal("hello"u8.ToArray(), raw.LoadAsync<byte[]>("greeting")!.Result);
        Assert.Equal("り", raw.LoadAsync<TextAsset>("farewell")!.Result.Text);
        Assert.Equal("en is broken.", raw.LoadAsync<byte[]>("broken")!.Exception!.InnerException!.Message);
        Assert.Null(raw.LoadAsync<byte[]>("nothing"));
        Assert.Null(raw.LoadAllAsync<byte[]>("nothing"));
    }

    [Fact]
    public async Task ARequiredAssetFailsWithItsPath()
    {
        var texts = new Texts("en", ("broken", null));
        var missing = await Assert.ThrowsAsync<ResourceLoaderException>(() => ResourceProviderExtensions.LoadAsync("nothing", texts.LoadAsync<TextAsset>));
        var broken = await Assert.ThrowsAsync<ResourceLoaderException>(() => ResourceProviderExtensions.LoadAsync("broken", texts.LoadAsync<TextAsset>));

        Assert.Equal("リソースが見つかりませんでした。\nnothing", missing.Message);
        Assert.Equal(("en is broken.", "broken"), (broken.Message, broken.Url));
    }

    private sealed class Texts(string name, params (string Path, string? Text)[] texts) : IResourceProvider
    {
        public Task<T>? LoadAsync<T>(string path)
        {
            var found = texts.FirstOrDefault(text => text.Path == path);
            return found switch
            {
                (null, _) => null,
                (_, null) => Task.FromException<T>(new InvalidDataException($"{name} is broken.")),
                var (_, text) => Task.FromResult((T)(object)new TextAsset(path, System.Text.Encoding.UTF8.GetBytes(text))),
            };
        }

        public Task<IEnumerable<T>>? LoadAllAsync<T>(string path) => null;

        public void Dispose()
        {
        }
    }
}
