/*
 * Looks up a story scene by category, id and character in the JSON tables and passes it to the
 * base class to play. The properties have to be set before Start, which begins the lookup.
 */
using GeneratedCommon.Serialization.Json;
using Pelvane.Gloamvale.Game;
using PvCommon.Resource;
using PvCommon.Resource.Quarn;

namespace InGame;

/// <summary>Plays a story scene of the game's tables.</summary>
public sealed class InternalDramaPlayer : DramaPlayerBase
{
    /// <summary>
    /// The member's name becomes the folder, as in Json/Debug, so renaming one changes the path.
    /// </summary>
    public MasterSelection Master { get; set; } = MasterSelection.Debug;

    public DramaCategory Category { get; set; } = DramaCategory.Debug;

    public int DramaId { get; set; } = 1;

    /// <summary>0 is the version for all characters.</summary>
    public int CharacterId { get; set; }

    /// <summary>Without one, Japanese.</summary>
    public string Language { get; set; } = "";

    protected override void Start()
    {
        Object.AddComponent(new DiagnosticsBehaviour());
        base.Start();
    }

    protected override async Task PlayDramaAsync()
    {
        // A language has only the tables that it changes.
        var provider = new ResourceProviderGroup();
        if (Language != "")
        {
            // Added ahead of the common folder, so that the language's tables come first in the
            // group.
            provider.Children.Add(new AssetBundleResourceProvider { RootPath = $"Json/{Master}/{Language}" });
        }

        provider.Children.Add(new AssetBundleResourceProvider { RootPath = $"Json/{Master}" });
        var masters = await MasterRepository.LoadAsync(new RawDataResourceProvider(provider), JsonSerializerFactory.Instance);
        // An unknown category gives an empty list, so it ends in the message below and not in a
        // null reference.
        var dramas = masters.GetDrama((int)Category)?.Dramas ?? [];
        var drama = dramas.FirstOrDefault(drama => drama.Id == DramaId)
            ?? throw new InvalidDataException($"There is no story scene {DramaId} in the category {Category}. It has: {string.Join(", ", dramas.Select(static other => other.Id))}");
        // A version without a character counts as 0, which is what the default CharacterId finds.
        var libretto = drama.Librettos.FirstOrDefault(libretto => (libretto.CharacterMasterId ?? 0) == CharacterId)
            ?? throw new InvalidDataException(
                $"'{drama.Title}' has no version for character {CharacterId}, only for {string.Join(", ", drama.Librettos.Select(static other => other.CharacterMasterId ?? 0))}.");
        await Play(drama.Title, libretto, masters.DramaSettingMaster);
    }
}
