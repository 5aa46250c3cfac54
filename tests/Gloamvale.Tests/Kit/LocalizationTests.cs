using GeneratedCommon.Serialization.Binary;
using Gloamvale.Tests.Game;
using Gloamvale.Tests.MasterData;
using Pelvane.Gloamvale;
using Pelvane.Gloamvale.Game;
using PvCommon.UI.Frames;
using Quarn;
using TaskNavigation.Navigatables.Dialogs;

namespace Gloamvale.Tests.Kit;

public sealed class LocalizationTests : IDisposable
{
    private static readonly Lazy<AssetBundleManager> Content = new(Pack);

    private readonly Locale _locale = Platform.Locale;
    private readonly TestGame _game = new();
    private LocalizationManager _manager;

    public LocalizationTests()
    {
        Task.Run(() => AssetBundleAssetLoader.InitializeAsync(Content.Value, "languages")).Wait();
        _manager = Start("en");
    }

    public void Dispose()
    {
        _manager.Dispose();
        _game.Dispose();
        Platform.Locale = _locale;
    }

    [Fact]
    public void AChangeOfLanguageChangesTheTextsAndNothingElse()
    {
        _manager.Dispose();
        Assert.Equal("閉じる", TermDefinition.Common.Close);

        Load(Start("en").LanguageCode);
        Assert.Equal("Close", TermDefinition.Common.Close);

        // Nothing has been saved, so only the memory knows of it.
        _game.Model.Repository.ChangeImmediate(SyncDifference.Update("Gold", 70));
        foreach (var (language, close) in new[] { (LanguageCode.Ja, "とじる"), (LanguageCode.Zht, "關閉"), (LanguageCode.En, "Close") })
        {
            _manager.SaveLanguageCodeSetting(language);
            Load(language);
            Assert.Equal(close, TermDefinition.Common.Close);
            Assert.Equal("Bread", _game.Model.Masters.GetItem(400)!.Name);
            Assert.Equal(70, _game.Model.ItemModel.Gold.Item);
        }

        Assert.Equal("", TermDefinition.Common.Back);
        _game.Restart();
        Assert.Equal((LanguageCode.En, true), (Start("ja").LanguageCode, _manager.IsLanguageSelected));
    }

    [Theory]
    [InlineData("en", LanguageCode.En)]
    [InlineData("", LanguageCode.En)]
    [InlineData("ja", LanguageCode.Ja)]
    [InlineData("fr", LanguageCode.Ja)]
    public void AFirstStartSpeaksTheLanguageOfTheSystem(string language, LanguageCode expected)
    {
        _game.Model.OptionModel.Delete();
        _game.Restart();

        Assert.Equal((expected, false), (Start(language).LanguageCode, _manager.IsLanguageSelected));
        Assert.Equal(expected, LocalizationManager.CurrentLanguageCode);
    }

    [Fact]
    public void APictureWithWordsFollowsTheLanguageUntilItIsDestroyed()
    {
        var (ja, en) = (new Texture("ja", 1, 1), new Texture("en", 1, 1));
        var sign = new QuarnObject("Sign", new RectTransform());
        var image = sign.AddComponent(new RawImage());
        var localized = sign.AddComponent(new LocalizationRawImage(new LocalizationObjectTexture(ja, en, null)));
        Assert.Same(en, image.Texture);

        _manager.SaveLanguageCodeSetting(LanguageCode.Zht);
        Load(LanguageCode.Zht);
        Assert.Null(image.Texture);
        localized.Invalidate(LanguageCode.Undefined);
        Assert.Same(ja, image.Texture);

        localized.Destroy();
        _manager.SaveLanguageCodeSetting(LanguageCode.En);
        Load(LanguageCode.En);
        Assert.Same(ja, image.Texture);
    }

    [Fact]
    public void ADamagedSaveIsSaidOnceAndKeptBesideANewGame()
    {
        WriteSave("SyncResult.dat1", [1, 2, 3]);
        WriteSave("SyncResult.dat1.bak", [4, 5, 6]);
        var (player, game, loading) = LoadWithDialogs();

        Assert.Contains("damaged", player.Texts);
        player.Click("とじる");
        _game.Loop.StepUntilDone(loading);

        game.ItemModel.AddGold(5);
        game.GameStorage.Finish();
        _game.Restart();
        Assert.Equal(5, _game.Model.ItemModel.Gold.Item);
        Assert.Equal(2, Directory.GetFiles(_game.SaveFolder, "*.damaged").Length);
    }

    [Fact]
    public void ANewerVersionsSaveIsLeftAlone()
    {
        var format = new SaveFormat(MessagePackSerializerFactory.Instance, new());
        var newer = format.Seal<SyncResult>(format.Pack("what only the future can read"));
        WriteSave("SyncResult.dat1", newer);
        var (player, game, loading) = LoadWithDialogs();

        Assert.Contains("newer", player.Texts);
        player.Click("とじる");
        _game.Loop.StepUntil(() => loading.IsCompleted);
        game.SaveSyncResult();
        game.GameStorage.Finish();

        Assert.Equal((TaskStatus.Canceled, true), (loading.Status, World.Current.IsQuitting));
        Assert.Equal(newer, File.ReadAllBytes(Path.Combine(_game.SaveFolder, "SyncResult.dat1")));
    }

    private static AssetBundleManager Pack()
    {
        var streamingAssets = Path.Combine(AppContext.BaseDirectory, "Languages");
        var content = Path.Combine(streamingAssets, "content");
        var tables = TableProvider.EmptyTables();
        tables[typeof(ItemMaster)] = new[] { new ItemMaster { Id = 400, Name = "Bread" } };
        tables[typeof(GameSettingMaster)] = new GameSettingMaster[] { new GameSettingMasterDungeon { Id = 0 } };
        Write("languages", tables, "とじる");
        Write("languages/en", [], "Close");
        Write("languages/zht", [], "關閉");
        var bundles = Directory.CreateDirectory(AssetBundleManager.GetFolder(streamingAssets)).FullName;
        AssetBundle.Pack(content, Path.Combine(bundles, "languages"));
        return new AssetBundleManager(streamingAssets);

        void Write(string folder, Dictionary<Type, Array> languageTables, string close)
        {
            languageTables[typeof(TermDefinitionMaster)] = new TermDefinitionMaster[]
            {
                new("Common.Close", close, null), new("Common.SaveDataDamegedDesciption", "damaged", null), new("Common.SaveDataIsNewerMessage", "newer", null),
            };
            var target = Directory.CreateDirectory(Path.Combine(content, folder)).FullName;
            foreach (var (name, data) in new TableProvider(languageTables).Data)
            {
                File.WriteAllBytes(Path.Combine(target, $"{name.ToLowerInvariant()}.bytes"), data);
            }
        }
    }

    private LocalizationManager Start(string language)
    {
        _manager?.Dispose();
        Platform.Locale = new(language, "");
        _manager = new(_game.Model, null, "languages", MessagePackSerializerFactory.Instance);
        _manager.Initialize();
        return _manager;
    }

    private void WriteSave(string name, byte[] content)
    {
        Directory.CreateDirectory(_game.SaveFolder);
        File.WriteAllBytes(Path.Combine(_game.SaveFolder, name), content);
    }

    /// <summary>Starts the program up to its first message.</summary>
    private (HeadlessPlayer Player, GameModel Game, Task Loading) LoadWithDialogs()
    {
        _manager.Dispose();
        World.Current.Resources.Add(DialogFrame.CreateTemplate(static frame => new Pelvane.Gloamvale.CommonDialog(frame)));
        var panel = Canvas.Create("Scene").Object;
        var player = new HeadlessPlayer(_game.Loop);
        var game = _game.Open();
        _manager = new(game, new DialogManager().Create(panel, panel, default, 10), "languages", MessagePackSerializerFactory.Instance);
        _game.Loop.Step();
        var loading = _manager.LoadMastersAsync(LanguageCode.Ja, default);
        _game.Loop.Step(40);
        return (player, game, loading);
    }

    private void Load(LanguageCode language) => _manager.LoadMastersAsync(language, default).GetAwaiter().GetResult();
}
