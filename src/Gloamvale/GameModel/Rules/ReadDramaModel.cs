namespace Pelvane.Gloamvale;

/// <summary>Remembers which story scenes the player has seen.</summary>
public sealed class ReadDramaModel : ChildModelBase
{
    /// <summary>One number for a scene and the character who saw it.</summary>
    public static int CalcId(DramaCategory category, int dramaId, int characterMasterId) => (int)category | (dramaId << 8) | (characterMasterId << 28);

    public static ReadDrama CreateReadDrama(DramaCategory category, int dramaId, int characterMasterId) =>
        new(CalcId(category, dramaId, characterMasterId), category, dramaId, characterMasterId);

    public void SetDramaAsRead(DramaCategory category, int dramaId, int characterMasterId) =>
        Parent.Change(SyncDifference.Add(nameof(Repository.ReadDramas), CreateReadDrama(category, dramaId, characterMasterId)));

    /// <summary>Whether a character has seen a scene; without a character, whether anybody has.</summary>
    public bool IsRead(DramaCategory category, int dramaId, int? characterMasterId) => Repository.ReadDramas.Items.Any(read =>
        read.Category == category && read.DramaId == dramaId && (characterMasterId is null || read.CharacterMasterId == characterMasterId));

    public bool IsUnread(DramaCategory category, int dramaId, int? characterMasterId) => !IsRead(category, dramaId, characterMasterId);

    public void ClearReadDramas() => Parent.Change(SyncDifference.Reset<ReadDrama>(nameof(Repository.ReadDramas), []));
}
