using GeneratedCommon.Serialization;
using GeneratedCommon.Tasks;
using Pelvane.Gloamvale.Game;
using PvCommon.Resource;
using PvCommon.Resource.Quarn;
using PvCommon.Storage;

namespace Pelvane.Gloamvale;

/// <summary>Chooses the language, loads the tables in it, and knows every text of the interface.</summary>
public sealed class LocalizationManager : IDisposable
{
    private readonly GameModel _game;
    private readonly DialogGroup? _dialogGroup;
    private readonly string _resourcePath;
    private readonly ISerializerFactory _serializer;
    private readonly OptionModel _optionModel;

    public LocalizationManager(GameModel game, DialogGroup? dialogGroup, string resourcePath, ISerializerFactory serializer)
    {
        (_game, _dialogGroup, _resourcePath, _serializer) = (game, dialogGroup, resourcePath, serializer);
        _optionModel = game.OptionModel;
        Current = this;
    }

    /// <summary>That of the running game, if there is one.</summary>
    public static LocalizationManager? Current
    {
        get;
        private set
        {
            field = value;
            TermDefinition.Source = value is null ? null : value.GetTerm;
        }
    }

    /// <summary>The language of the running game; without one, that of the last.</summary>
    public static LanguageCode CurrentLanguageCode =>
        Current?.LanguageCode ?? OptionModel.GetCurrentLanguageCode(new LocalFolderStorage(Platform.PersistentFolder));

    /// <summary>The language whose tables are complete, and that of players whose own language the game doesn't speak.</summary>
    public LanguageCode UniversalLanguageCode => LanguageCode.Ja;

    public LanguageCode LanguageCode => _optionModel.LanguageCode;

    public string CurrentLanguageDisplayName => _optionModel.GetLanguageDisplayName(LanguageCode);

    /// <summary>Whether the player need not be asked for a language any more.</summary>
    public bool IsLanguageSelected { get; set; }

    public LanguageMaster[] LanguageMasters => [.. _game.Masters.Languages];

    public IObservable<LanguageCode> LanguageCodeChanged => _optionModel.LanguageCodeChanged;

    /// <summary>Changes the language of the running game without waiting for its texts; without a game, that of the next one.</summary>
    public static void SetCurrentLanguageCode(LanguageCode languageCode)
    {
        if (Current is { } current)
        {
            current.SaveLanguageCodeSetting(languageCode);
            current.LoadMastersAsync(languageCode, CancellationToken.None).FireAndForget();
        }
        else
        {
            OptionModel.SetCurrentLanguageCode(new LocalFolderStorage(Platform.PersistentFolder), languageCode);
        }
    }

    /// <summary>Takes the player's language, or that of the system until the player chooses one.</summary>
    public void Initialize()
    {
        IsLanguageSelected = LanguageCode != LanguageCode.Undefined;
        if (!IsLanguageSelected)
        {
            _optionModel.LanguageCode = DetectOSLanguageSetting();
        }
    }

    /// <summary>A system that names no language speaks English.</summary>
    public LanguageCode DetectOSLanguageSetting() => Platform.Locale.Language is "en" or "" ? LanguageCode.En : UniversalLanguageCode;

    /// <summary>Remembers the player's choice. The texts follow with <see cref="LoadMastersAsync"/>.</summary>
    public void SaveLanguageCodeSetting(LanguageCode code)
    {
        _optionModel.LanguageCode = code;
        _optionModel.SaveClientConfig();
        IsLanguageSelected = true;
    }

    /// <summary>Loads the tables in a language, and then the player's state.</summary>
    public async Task LoadMastersAsync(LanguageCode languageCode, CancellationToken ct)
    {
        if (ct.IsCancellationRequested)
        {
            return;
        }

        var provider = new ResourceProviderGroup();
        if (languageCode != UniversalLanguageCode)
        {
            Log.Info($"Language setting={languageCode}");

            // A language brings only the tables that hold texts.
            provider.Children.Add(new AssetBundleResourceProvider { RootPath = $"{_resourcePath}/{languageCode.ToString().ToLowerInvariant()}" });
        }

        provider.Children.Add(new AssetBundleResourceProvider { RootPath = _resourcePath });
        await _game.LoadMastersAsync(new RawDataResourceProvider(provider), _serializer, ct);

        // Only now are there words for a disk that fails.
        if (!IsLanguageSelected)
        {
            _optionModel.SaveClientConfig();
        }

        try
        {
            _game.LoadSyncResult();
        }
        catch (DamagedSaveException)
        {
            await _dialogGroup.ShowAsync(TermDefinition.Common.Error, TermDefinition.Common.SaveDataDamegedDesciption);
            _game.LoadSyncResult();
        }
        catch (NewerDataException exception)
        {
            // To go on would mean to replace progress that is whole.
            await RefuseStartAsync(TermDefinition.Common.SaveDataIsNewerMessage, exception);
        }
        catch (SaveFileException exception)
        {
            await RefuseStartAsync(exception.GetStartMessage(), exception);
        }
    }

    /// <summary>Tells the player why the game can't start, and ends it.</summary>
    /// <exception cref="OperationCanceledException">Always, once he has read it.</exception>
    public async Task RefuseStartAsync(string message, Exception reason)
    {
        Log.Warning($"The game can't start. {reason.Message}");
        await _dialogGroup.ShowAsync(TermDefinition.Common.Error, message);
        World.Current.Quit();
        throw new OperationCanceledException(reason.Message, reason);
    }

    /// <summary>The text with a key; empty when there is none.</summary>
    public string GetTerm(string key) => _game.Masters.GetTermDefinition(key)?.DisplayTerm ?? "";

    public void Dispose()
    {
        if (Current == this)
        {
            Current = null;
        }
    }
}
