using GeneratedCommon;
using GeneratedCommon.Api;
using GeneratedCommon.Repository;
using GeneratedCommon.Serialization;
using GeneratedCommon.Tasks;
using Pelvane.Gloamvale.Game;
using PvCommon;
using PvCommon.Resource;
using PvCommon.Storage;

namespace Pelvane.Gloamvale;

/// <summary>Everything outside a dungeon run: the tables, what the player owns, and the rules that change it.</summary>
public sealed class GameModel
{
    /// <summary>The rules by which a new or updated state counts as made.</summary>
    public const int CurrentSaveDataVersion = 1;

    private readonly LastingSubject<Null?> _loadMasters = new();
    private bool _isLoaded;
    private int _openActions;
    private bool _isSaveDue;

    public GameModel(IStorage rootStorage, IStorage cacheStorage, ISerializerFactory serializer, SaveCipherSettings cipher, TimeService? timeService = null)
    {
        Storage = rootStorage;
        CacheStorage = cacheStorage;
        Serializer = serializer;
        Cipher = cipher;
        TimeService = timeService ?? new();
        var saves = new SaveFolder(rootStorage, serializer, cipher);
        GameStorage = saves.OpenFolder(StorageFolderNames.GameKey);
        SyncResultStorage = new(saves);
        ChildModelBase.Initialize(this,
        [
            ItemGuide, DungeonModel, ExpeditionModel, ItemModel, CharacterModel, OptionModel, ProductModel,
            ReadDramaModel, ReadTipsModel, ShopModel, GalleryModel, HomeModel, BackupModel,
        ]);
    }

    /// <summary>The folder of everything that the game keeps.</summary>
    public IStorage Storage { get; }

    /// <summary>What dungeon runs leave behind.</summary>
    public SaveFolder GameStorage { get; }

    public IStorage CacheStorage { get; }

    /// <summary>How records become bytes, in save files and in backups.</summary>
    public ISerializerFactory Serializer { get; }

    public SaveCipherSettings Cipher { get; }

    /// <summary>The tables in the player's language. A change of language replaces them as a whole.</summary>
    public MasterRepository Masters
    {
        get => field ?? throw new InvalidOperationException("The tables aren't loaded. Await LoadMastersAsync first.");
        internal set;
    }

    /// <summary>The versions of the tables, if they came from a server.</summary>
    public MasterVersion? MasterVersion { get; private set; }

    public SyncRepository Repository { get; } = new();

    public SyncResultStorage SyncResultStorage { get; }

    public TimeService TimeService { get; }

    /// <summary>Signals that <see cref="Masters"/> are new.</summary>
    public IObservable<Null?> LoadMasters => _loadMasters;

    public ItemGuideModel ItemGuide { get; } = new();

    public DungeonModel DungeonModel { get; } = new();

    public ExpeditionModel ExpeditionModel { get; } = new();

    public ItemModel ItemModel { get; } = new();

    public CharacterModel CharacterModel { get; } = new();

    public OptionModel OptionModel { get; } = new();

    public ProductModel ProductModel { get; } = new();

    public ReadDramaModel ReadDramaModel { get; } = new();

    public ReadTipsModel ReadTipsModel { get; } = new();

    public ShopModel ShopModel { get; } = new();

    public GalleryModel GalleryModel { get; } = new();

    public HomeModel HomeModel { get; } = new();

    public BackupModel BackupModel { get; } = new();

    public async Task LoadMastersAsync(IResourceProvider provider, ISerializerFactory serializer, CancellationToken ct = default)
    {
        // The first visit of the village already wants to know the day.
        TimeService.GetNtpTimeAsync().FireAndForget();
        Masters = await MasterRepository.LoadAsync(provider, serializer).WaitAsync(ct);
        _loadMasters.OnNext(null);
    }

    /// <summary>Asks a server for the tables whose stored copies are out of date. After a failure the former tables stay.</summary>
    public async Task LoadMastersAsync(ApiClientBase client, ISerializerFactory serializer, CancellationToken ct = default)
    {
        var api = new InitApi(client);
        var versions = (await api.GetMasterVersionAsync(ct))?.MasterVersion ?? throw new InvalidDataException("The server names no versions of the tables.");
        var masters = new CacheMasterRepository(api, CacheStorage.OpenFolder("Masters"), serializer, static version => new GetMastersOption(version, null));
        await masters.LoadAllAsync(versions, ct);
        (Masters, MasterVersion) = (masters, versions);
        _loadMasters.OnNext(null);
    }

    /// <summary>Loads the player's state. After a change of language, the state in memory only gets the new tables.</summary>
    public void LoadSyncResult()
    {
        if ((_isLoaded ? Repository.ToSyncResult() : SyncResultStorage.Load()) is { } snapshot)
        {
            RepositoryReset(snapshot);
        }
        else
        {
            Repository.SetVersion(CurrentSaveDataVersion);
            _isLoaded = true;
        }
    }

    /// <summary>Replaces the player's whole state, in memory and on the disk, or neither.</summary>
    /// <param name="snapshot">The new state.</param>
    /// <param name="saveOthers">Saves what belongs to it in other files.</param>
    public void ResetSyncResult(SyncResult snapshot, Action? saveOthers = null)
    {
        GameStorage.WriteAtOnce(() =>
        {
            SyncResultStorage.Save(snapshot);
            saveOthers?.Invoke();
        });
        RepositoryReset(snapshot);
    }

    /// <summary>Begins a new game.</summary>
    public void DeleteSyncResult()
    {
        SyncResultStorage.Clear();

        // The end of the program saves once more.
        ShopModel.ForgetAdViewers();
        Repository.Reset(new SyncResult());
        Repository.SetVersion(CurrentSaveDataVersion);
    }

    /// <summary>Deletes all that the game keeps. Nothing is saved afterwards, so end the program.</summary>
    public void DebugDeleteAllStorage()
    {
        GameStorage.Close();
        CacheStorage.Delete();

        // This copy of the game holds its lock until it ends.
        foreach (var path in Storage.GetFolders().Concat(Storage.GetFiles()).Where(path => Path.GetFileName(path) != StorageFolderNames.LockFileName))
        {
            Storage.Delete(path);
        }
    }

    /// <summary>Applies differences and saves.</summary>
    public void Change(params SyncDifferenceItem[] differences)
    {
        Repository.ChangeImmediate(differences);
        SaveSyncResult();
    }

    /// <summary>Runs one action of the player, which is saved once, when all its rules have done their part.</summary>
    public void SaveOnce(Action action) => SaveOnce(() =>
    {
        action();
        return true;
    });

    /// <inheritdoc cref="SaveOnce(Action)"/>
    public T SaveOnce<T>(Func<T> action)
    {
        T result;
        _openActions++;
        try
        {
            result = action();
        }
        finally
        {
            _openActions--;
        }

        if (_isSaveDue)
        {
            SaveSyncResult();
        }

        return result;
    }

    /// <summary>Writes the player's state, or leaves that to the end of the open action.</summary>
    public void SaveSyncResult()
    {
        _isSaveDue = _openActions > 0;

        // A save that is unread or unreadable mustn't be replaced by the empty state of the start.
        _isLoaded = _isLoaded || !SyncResultStorage.Exists();
        if (!_isSaveDue && _isLoaded)
        {
            SyncResultStorage.Save(Repository.ToSyncResult());
        }
    }

    /// <summary>The player's state as the save file would hold it now.</summary>
    public byte[] GetSyncResult() => SyncResultStorage.Serialize(Repository.ToSyncResult());

    public void ClearCache() => CacheStorage.Delete();

    private void RepositoryReset(SyncResult snapshot) => SaveOnce(() =>
    {
        ShopModel.ForgetAdViewers();
        if (snapshot.CurrentExpedition is { } away && away.StartDateTime > TimeService.Clock.GetUtcNow())
        {
            // The clock was ahead. They would be away until its date.
            away.StartDateTime = TimeService.Clock.GetUtcNow();
        }

        Repository.Reset(snapshot.With(Masters));
        _isLoaded = true;
        ProductModel.SettlePayment();
        ExpeditionModel.UpdateUnlockState();
        if (DungeonModel.UpdateDungeonRecords(Repository, CurrentSaveDataVersion))
        {
            SaveSyncResult();
        }
    });
}
