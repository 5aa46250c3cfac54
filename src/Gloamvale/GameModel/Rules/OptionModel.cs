using System.Runtime.CompilerServices;
using GeneratedCommon.ApplicationModel;
using GeneratedCommon.Serialization.Json;
using Pelvane.Gloamvale.Game;
using PvCommon;
using PvCommon.Storage;

namespace Pelvane.Gloamvale;

/// <summary>The settings of this device. They change at once and are written only by <see cref="SaveClientConfig"/>.</summary>
public sealed class OptionModel : ChildModelBase
{
    private const string ConfigFileName = "config.dat";
    private const string GdprFileName = "gdpr.dat";

    /// <summary>The name of each option that was set; null when all were loaded.</summary>
    private readonly LastingSubject<string?> _changes = new();
    private ClientConfig? _config;

    public ClientConfig Config
    {
        get
        {
            if (_config is null)
            {
                LoadClientConfig();
            }

            return _config!;
        }
    }

    public float BgmVolume
    {
        get => (float)Config.BgmVolume;
        set => Set(config => config.BgmVolume = value);
    }

    public float SeVolume
    {
        get => (float)Config.SeVolume;
        set => Set(config => config.SeVolume = value);
    }

    public float VoiceVolume
    {
        get => (float)Config.VoiceVolume;
        set => Set(config => config.VoiceVolume = value);
    }

    public LanguageCode LanguageCode
    {
        get => Config.LanguageCode;
        set => Set(config => config.LanguageCode = value);
    }

    public bool IsLeftHanded
    {
        get => Config.IsLeftHanded;
        set => Set(config => config.IsLeftHanded = value);
    }

    public bool IsSignin
    {
        get => Config.IsSignin;
        set => Set(config => config.IsSignin = value);
    }

    public bool UsePushNotifications
    {
        get => Config.UsePushNotifications;
        set => Set(config => config.UsePushNotifications = value);
    }

    public bool IsDashModeDisabled
    {
        get => Config.IsDashModeDisabled;
        set => Set(config => config.IsDashModeDisabled = value);
    }

    public bool DefaultIsAutoDash
    {
        get => Config.DefaultIsAutoDash;
        set => Set(config => config.DefaultIsAutoDash = value);
    }

    public bool IsUseGamePad
    {
        get => Config.IsUseGamePad;
        set => Set(config => config.IsUseGamePad = value);
    }

    public bool SwapButtons
    {
        get => Config.IsSwapButtons;
        set => Set(config => config.IsSwapButtons = value);
    }

    /// <summary>All settings, whenever a volume was set. Unlike the other streams it doesn't begin with the present value.</summary>
    public IObservable<ClientConfig> VolumeChanged =>
        _changes.Where(option => option is null or nameof(BgmVolume) or nameof(SeVolume) or nameof(VoiceVolume)).Select(_ => Config);

    public IObservable<LanguageCode> LanguageCodeChanged => Follow(nameof(LanguageCode), () => LanguageCode);

    public IObservable<bool> IsLeftHandedChanged => Follow(nameof(IsLeftHanded), () => IsLeftHanded);

    public IObservable<bool> UsePushNotificationsChanged => Follow(nameof(UsePushNotifications), () => UsePushNotifications);

    /// <summary>Whether the dash mode is disabled.</summary>
    public IObservable<bool> DashModeChanged => Follow(nameof(IsDashModeDisabled), () => IsDashModeDisabled);

    public IObservable<bool> IsUseGamePadChanged => Follow(nameof(IsUseGamePad), () => IsUseGamePad);

    public IObservable<bool> SwapButtonsChanged => Follow(nameof(SwapButtons), () => SwapButtons);

    /// <summary>The stored settings; those of a first start when there are none or they are damaged.</summary>
    public static ClientConfig LoadClientConfigInternal(IStorage baseStorage) =>
        Read<ClientConfig>(baseStorage, StorageFolderNames.OptionKey, ConfigFileName)?.Mend() ?? ClientConfig.CreateDefault();

    /// <summary>The stored language, for those who run without a game.</summary>
    public static LanguageCode GetCurrentLanguageCode(IStorage storage) => LoadClientConfigInternal(storage).LanguageCode;

    /// <summary>Stores a language while no game runs.</summary>
    public static void SetCurrentLanguageCode(IStorage storage, LanguageCode languageCode)
    {
        var config = LoadClientConfigInternal(storage);
        config.LanguageCode = languageCode;
        SaveClientConfigInternal(storage, config);
    }

    public static void SaveClientConfigInternal(IStorage baseStorage, ClientConfig config) =>
        Write(baseStorage, StorageFolderNames.OptionKey, ConfigFileName, JsonSerializerFactory.Serialize(config));

    public void LoadClientConfig()
    {
        _config = LoadClientConfigInternal(Parent.Storage);
        _changes.OnNext(null);
    }

    public void SaveClientConfig()
    {
        if (!Parent.GameStorage.IsClosed)
        {
            SaveClientConfigInternal(Parent.Storage, Config);
        }
    }

    /// <summary>Forgets the stored settings. Those in memory stay.</summary>
    public void Delete() => Parent.Storage.OpenFolder(StorageFolderNames.OptionKey).DeleteAll();

    public void SetGdprAgreed() =>
        Write(Parent.Storage, StorageFolderNames.GdprKey, GdprFileName, JsonSerializerFactory.Serialize(new Gdpr { Agreed = true }));

    public bool GetGdprAgreed() => Read<Gdpr>(Parent.Storage, StorageFolderNames.GdprKey, GdprFileName) is { Agreed: true };

    public void GdprDelete() => Parent.Storage.OpenFolder(StorageFolderNames.GdprKey).DeleteAll();

    /// <summary>What the language calls itself.</summary>
    public string GetLanguageDisplayName(LanguageCode languageCode) => Masters.GetLanguage(languageCode)!.Name;

    private static T? Read<T>(IStorage storage, string folder, string fileName)
        where T : class
    {
        var path = Path.Combine(folder, fileName);
        try
        {
            return storage.ReadString(path) is { Length: > 0 } text ? JsonSerializerFactory.Deserialize<T>(text) : null;
        }
        catch (Exception exception)
        {
            // A text that was edited by hand can fail in many ways, and none of them is worth a game that doesn't start.
            Log.Warning($"{path} can't be read, so the settings of a first start are used: {exception.Message}");
            return null;
        }
    }

    /// <summary>A failure is reported. The settings hold until the program ends all the same.</summary>
    private static void Write(IStorage storage, string folder, string fileName, string? text) => Application.Current.Invoke(() =>
    {
        var files = storage.OpenFolder(folder);
        files.ChangeSave(fileName, () => files.Write(fileName, text));
    });

    private void Set(Action<ClientConfig> change, [CallerMemberName] string option = "")
    {
        change(Config);
        _changes.OnNext(option);
    }

    /// <summary>The present value for every new subscriber, then each one that is set.</summary>
    private IObservable<T> Follow<T>(string option, Func<T> getValue) =>
        _changes.Where(name => name is null || name == option).Select(_ => getValue()).StartWithCurrent(getValue);
}
