/*
 * Loads the master tables and gives typed access to the rows of settings. LoadAsync goes through
 * RecordTypes, fetches the bytes of each table under the name from GetResourceName, and has
 * ReadTable turn them into an array of that record type. The arrays, in that same order, go to a
 * CacheMasterRepository, which is the repository that callers get. The setting properties then
 * find their row through GetSetting, by the number of their GameSettingMasterType. A missing or
 * damaged table ends the whole load with an exception, so no half-filled repository is returned.
 */
using System.Diagnostics;
using GeneratedCommon;
using GeneratedCommon.Serialization;
using PvCommon.Loader;
using PvCommon.Resource;

[assembly: RecordRepository(typeof(MasterRepository))]

namespace Pelvane.Gloamvale;

/// <summary>All that the game knows about its world: the rules, texts and settings that authors write.</summary>
/// <remarks>A change of language replaces the repository as a whole; records keep the one from which they came.</remarks>
[Tables(
    typeof(AliasMaster),
    typeof(BonusAbilityLotteryMaster),
    typeof(CharacterMaster),
    typeof(DramaMaster),
    typeof(DungeonMaster),
    typeof(EnemyDropItemMaster),
    typeof(EnemyMaster),
    typeof(ExpeditionMaster),
    typeof(FixedFloorMaster),
    typeof(FloorEnemyMaster),
    typeof(FloorItemMaster),
    typeof(FloorMaster),
    typeof(FloorSettingMaster),
    typeof(FloorTrapMaster),
    typeof(GameSettingMaster),
    typeof(GiftMaster),
    typeof(HelpMaster),
    typeof(ItemGuideMaster),
    typeof(ItemMaster),
    typeof(LanguageMaster),
    typeof(PlayerExpMaster),
    typeof(ProductMaster),
    typeof(TermDefinitionMaster),
    typeof(TipsMaster),
    typeof(TrapMaster),
    typeof(GalleryMaster),
    typeof(ShopMaster))]
public abstract partial class MasterRepository
{
    /// <summary>
    /// Looks its row up at each access, as do the properties below. Dungeon is 0 in the enum, so
    /// this needs a row with id 0 that is a GameSettingMasterDungeon.
    /// </summary>
    public GameSettingMasterDungeon DungeonSettingMaster => GetSetting<GameSettingMasterDungeon>(GameSettingMasterType.Dungeon);

    public GameSettingMasterDrama DramaSettingMaster => GetSetting<GameSettingMasterDrama>(GameSettingMasterType.Drama);

    public GameSettingMasterStorehouse StorehouseSettingMaster => GetSetting<GameSettingMasterStorehouse>(GameSettingMasterType.Storehouse);

    public GameSettingMasterCheat CheatSettingMaster => GetSetting<GameSettingMasterCheat>(GameSettingMasterType.Cheat);

    public GameSettingMasterExpedition ExpeditionSettingMaster => GetSetting<GameSettingMasterExpedition>(GameSettingMasterType.Expedition);

    public GameSettingMasterHome HomeSettingMaster => GetSetting<GameSettingMasterHome>(GameSettingMasterType.Home);

    public GameSettingMasterGifts GiftSettingMaster => GetSetting<GameSettingMasterGifts>(GameSettingMasterType.Gifts);

    public GameSettingMasterOptionMenu OptionMenuSettingMaster => GetSetting<GameSettingMasterOptionMenu>(GameSettingMasterType.OptionMenu);

    public GameSettingMasterGallerySetting GallerySettingMaster => GetSetting<GameSettingMasterGallerySetting>(GameSettingMasterType.GallerySetting);

    public GameSettingMasterShop ShopSettingMaster => GetSetting<GameSettingMasterShop>(GameSettingMasterType.Shop);

    public GameSettingMasterDungeonAd DungeonAdSettingMaster => GetSetting<GameSettingMasterDungeonAd>(GameSettingMasterType.DungeonAd);

    public GameSettingMasterDungeonShop DungeonShopSettingMaster => GetSetting<GameSettingMasterDungeonShop>(GameSettingMasterType.DungeonShop);

    /// <summary>Where a resource provider finds the table of a record type.</summary>
    public static string GetResourceName(Type recordType) => $"{recordType.Name}.{recordType.Name}";

    /// <summary>Reads all tables, one after the other, and logs how long that took.</summary>
    public static async Task<MasterRepository> LoadAsync(IResourceProvider provider, ISerializerFactory serializer)
    {
        var watch = Stopwatch.StartNew();
        var tables = new List<Array>();
        foreach (var recordType in RecordTypes)
        {
            // The type's name stands twice: ItemMaster gives "ItemMaster.ItemMaster".
            var name = GetResourceName(recordType);
            // The null test applies to what LoadAsync returns, before the await: a provider
            // reports an absent table by returning null instead of a task.
            var data = await (provider.LoadAsync<byte[]>(name) ?? throw new ResourceLoaderException("A table is missing. Build the game's content.", name));
            // Keeps the order of RecordTypes, since the list carries no names beside the arrays.
            tables.Add(ReadTable(name, recordType.MakeArrayType(), serializer, data));
        }

        var repository = new CacheMasterRepository(tables);
        Log.Info($"Loaded {tables.Count} tables in {watch.ElapsedMilliseconds} ms.");
        return repository;
    }

    /// <summary>
    /// Expects an array type, such as ItemMaster[], and returns the rows as a plain Array because
    /// the record type is known only at run time.
    /// </summary>
    private static Array ReadTable(string name, Type type, ISerializerFactory serializer, byte[] data)
    {
        // Also catches the two exceptions thrown inside, so that each failure names its table. An
        // empty result reads "The table ItemMaster.ItemMaster is damaged: It holds nothing. Build
        // the game's content."
        try
        {
            using var reader = serializer.GetDeserializer(data);
            var rows = (Array?)reader.Deserialize(type) ?? throw new InvalidDataException("It holds nothing.");

            // A wrong number of rows makes a table that is well-formed but too short.
            return reader.IsAtEnd ? rows : throw new InvalidDataException($"More data follow its {rows.Length} rows.");
        }
        catch (Exception exception)
        {
            throw new ResourceLoaderException($"The table {name} is damaged: {exception.Message} Build the game's content.", name, exception);
        }
    }

    /// <summary>
    /// The enum's number is the row's id, so Shop asks for row 9. A missing row throws the
    /// exception below; a row of another kind fails in the cast with an InvalidCastException.
    /// </summary>
    private T GetSetting<T>(GameSettingMasterType type)
        where T : GameSettingMaster =>
        (T?)GetGameSetting((int)type) ?? throw new InvalidOperationException($"The game settings have no row {(int)type} ({type}). Add it to the table.");
}
