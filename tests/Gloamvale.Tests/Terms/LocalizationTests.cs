/*
 * Packs small language tables into a real asset bundle and checks which language the localization
 * manager picks and what a change of language replaces. The bundle is built once, on first use,
 * and shared by the tests, while each test gets its own game and manager. Start sets the system
 * locale and puts a new manager in _manager; Load then blocks until the masters of one language
 * are in. Platform.Locale and the texts of TermDefinition are static, so Dispose ends the manager
 * and puts the former locale back.
 */
using GeneratedCommon.Serialization.Binary;
using Gloamvale.Tests.Game;
using Gloamvale.Tests.MasterData;
using Pelvane.Gloamvale;
using Quarn;

namespace Gloamvale.Tests.Terms;

public sealed class LocalizationTests : IDisposable
{
    private static readonly Lazy<AssetBundleManager> Content = new(Pack);

    private readonly Locale _locale = Platform.Locale;
    private readonly TestGame _game = new();
    private LocalizationManager _manager;

    public LocalizationTests()
    {
        // Task.Run starts the loading on a pool thread, so blocking here cannot hold up a
        // continuation that wants this thread.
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
        // With no manager alive the term reads 閉じる, a text that no packed table holds; the packed
        // Japanese one is とじる.
        _manager.Dispose();
        Assert.Equal("閉じる", TermDefinition.Common.Close);

        Load(Start("en").LanguageCode);
        Assert.Equal("Close", TermDefinition.Common.Close);

        // Nothing is saved yet, so only the memory knows of it.
        _game.Model.Repository.ChangeImmediate(SyncDifference.Update("Gold", 70));
        foreach (var (language, close) in new[] { (LanguageCode.Ja, "とじる"), (LanguageCode.Zht, "關閉"), (LanguageCode.En, "Close") })
        {
            _manager.SaveLanguageCodeSetting(language);
            Load(language);
            Assert.Equal(close, TermDefinition.Common.Close);
            Assert.Equal("Bread", _game.Model.Masters.GetItem(400)!.Name);
            Assert.Equal(70, _game.Model.ItemModel.Gold.Item);
        }

        // No packed table has a row for Common.Back, so it reads as empty after loading.
        Assert.Equal("", TermDefinition.Common.Back);
        _game.Restart();
        // The loop saved En last, and that outweighs the system's "ja". The tuple is evaluated
        // from left to right, so _manager is already the new one when IsLanguageSelected is read.
        Assert.Equal((LanguageCode.En, true), (Start("ja").LanguageCode, _manager.IsLanguageSelected));
    }

    [Theory]
    [InlineData("en", LanguageCode.En)]
    [InlineData("ja", LanguageCode.Ja)]
    [InlineData("fr", LanguageCode.Ja)]
    public void AFirstStartSpeaksTheLanguageOfTheSystem(string language, LanguageCode expected)
    {
        // Without stored options the restarted game knows no chosen language, and the system's
        // decides; "fr" has no tables and ends at Ja.
        _game.Model.OptionModel.Delete();
        _game.Restart();

        Assert.Equal((expected, false), (Start(language).LanguageCode, _manager.IsLanguageSelected));
        Assert.Equal(expected, LocalizationManager.CurrentLanguageCode);
    }

    private static AssetBundleManager Pack()
    {
        var streamingAssets = Path.Combine(AppContext.BaseDirectory, "Languages");
        var content = Path.Combine(streamingAssets, "content");
        var tables = TableProvider.EmptyTables();
        tables[typeof(ItemMaster)] = new[] { new ItemMaster { Id = 400, Name = "Bread" } };
        tables[typeof(GameSettingMaster)] = new GameSettingMaster[] { new GameSettingMasterDungeon { Id = 0 } };
        // Only the base folder gets items and settings. The other two hold nothing but terms, so
        // "Bread" must survive each change of language.
        Write("languages", tables, "とじる");
        Write("languages/en", [], "Close");
        Write("languages/zht", [], "關閉");
        var bundles = Directory.CreateDirectory(AssetBundleManager.GetFolder(streamingAssets)).FullName;
        AssetBundle.Pack(content, Path.Combine(bundles, "languages"));
        return new AssetBundleManager(streamingAssets);

        void Write(string folder, Dictionary<Type, Array> languageTables, string close)
        {
            languageTables[typeof(TermDefinitionMaster)] = new[] { new TermDefinitionMaster("Common.Close", close, null) };
            var target = Directory.CreateDirectory(Path.Combine(content, folder)).FullName;
            foreach (var (name, data) in new TableProvider(languageTables).Data)
            {
                File.WriteAllBytes(Path.Combine(target, $"{name.ToLowerInvariant()}.bytes"), data);
            }
        }
    }

    private LocalizationManager Start(string language)
    {
        // The first call comes from the constructor, when there is no manager yet.
        _manager?.Dispose();
        Platform.Locale = new(language, "");
        _manager = new(_game.Model, null, "languages", MessagePackSerializerFactory.Instance);
        _manager.Initialize();
        return _manager;
    }

    private void Load(LanguageCode language) => _manager.LoadMastersAsync(language, default).GetAwaiter().GetResult();
}
