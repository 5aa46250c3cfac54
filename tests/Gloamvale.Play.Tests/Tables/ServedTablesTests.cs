using GeneratedCommon.Api;
using GeneratedCommon.Serialization;
using GeneratedCommon.Serialization.Binary;
using GeneratedCommon.Serialization.Json;
using Gloamvale.Content.Tables;
using Pelvane.Gloamvale;
using PvCommon;
using PvCommon.Storage;
using PvCommon.Tests.Network;
using Quarn;

namespace Gloamvale.Play.Tests.Tables;

/// <summary>The real tables, as they would come from a server.</summary>
public sealed class ServedTablesTests : IDisposable
{
    private readonly FrameLoop _loop = Boot.Start();
    private readonly LocalFolderStorage _storage = new(Directory.CreateTempSubdirectory("served").FullName);
    private readonly CacheMasterRepository _real = new(TableBuild.Read(TableBuild.ReadFiles(), new Mistakes())[LanguageCode.En]);
    private readonly MasterVersion _versions = new();

    public ServedTablesTests()
    {
        _loop.Step();
        for (var i = 0; i < MasterRepository.RecordTypes.Count; i++)
        {
            _versions.Set(i, "1");
        }
    }

    public void Dispose() => _storage.Delete();

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void OnlyTablesOfANewVersionAreAskedFor(bool isJson)
    {
        ISerializerFactory format = isJson ? JsonSerializerFactory.Instance : MessagePackSerializerFactory.Instance;
        var isBroken = false;
        using var server = new TestServer(request => isBroken && request.Path.StartsWith("/Master")
            ? TestServer.Reply.Of([], "500 Broken")
            : TestServer.Reply.Of(format.SerializeToBytes(Answer(request.Path))));

        Assert.Equal(28, Start());
        Assert.Equal(1, Start());

        // A server that fails costs nobody his copy.
        (_versions.Item, isBroken) = ("2", true);
        Assert.Throws<AggregateException>(() => Start());
        _versions.Item = "1";
        Assert.Equal(1, Start());

        (_versions.Item, isBroken) = ("2", false);
        Assert.Equal(2, Start());
        Assert.Equal("/Master/getItemMasters", server.Requests.Last().Path);
        Assert.Equal("2", format.Deserialize<GetItemMastersRequest>(server.Requests.Last().Body)!.Option!.Version);

        int Start()
        {
            server.Requests.Clear();
            var game = new GameModel(new EmptyStorage(), _storage, format, new SaveCipherSettings());
            _loop.StepUntilDone(game.LoadMastersAsync(new ApiClient(server.Url, new WebRequestHttpClient(), format), format));
            Assert.Equal(_versions, game.MasterVersion);
            Assert.All(MasterRepository.RecordTypes, type =>
                Assert.Equal(format.SerializeToBytes(GetRows(_real, type)), format.SerializeToBytes(GetRows((CacheMasterRepository)game.Masters, type))));
            Assert.All(game.Masters.Shops, shop => Assert.Same(game.Masters, shop.MasterRepository));
            return server.Requests.Count;
        }
    }

    [Fact]
    public void AMockAnswersWithACopyAndTheLimitHoldsLoadsBack()
    {
        using var api = new InitApi(new DummyApiClient());
        var (running, most) = (0, 0);
        api.Requesting.Subscribe(_ => most = Math.Max(most, ++running));
        api.Responded.Subscribe(_ => running--);
        foreach (var type in MasterRepository.RecordTypes)
        {
            ((DummyApiClient)api.Client).AddDummyLogic($"Get{type.Name}s", (_, _, _) => Task.FromResult<object?>(Answer($"/Master/get{type.Name}s")));
        }

        var sword = new ItemMaster { Id = 1, Name = "Sword" };
        api.RegisterGetItemMastersMock(_ => Task.FromResult<GetItemMastersResponse?>(new([sword])));
        var masters = new CacheMasterRepository(api, new EmptyStorage(), static version => new GetMastersOption(version, null));
        _loop.StepUntilDone(masters.LoadAllAsync(_versions, concurrencyLimit: 2));

        Assert.InRange(most, 1, 2);
        Assert.Equal("Sword", Assert.Single(masters.Items).Name);
        Assert.NotSame(sword, masters.GetItem(1));
    }

    private static object GetRows(CacheMasterRepository masters, Type type) =>
        ((dynamic)masters.All[MasterRepository.RecordTypes.ToList().IndexOf(type)]).Items;

    private object Answer(string path)
    {
        if (path == "/Startup/getMasterVersion")
        {
            return new GetMasterVersionResponse(_versions);
        }

        var type = MasterRepository.RecordTypes.Single(type => path == $"/Master/get{type.Name}s");
        return Activator.CreateInstance(type.Assembly.GetType($"{type.Namespace}.Get{type.Name}sResponse")!, [GetRows(_real, type)])!;
    }
}
